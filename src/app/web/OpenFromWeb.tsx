import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { appWindow } from '@/device/window';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { webAppAddress } from './rules';

/** Stands in for a page that only the web app has. */
export function OpenFromWeb() {
  const navigation = useNavigation();
  const { title = '' } = useParams('OpenFromWeb');
  const openBrowser = () => openAddress(webAppAddress(title));

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <View style={styles.content}>
        <Image source={require('../../../assets/images/open-from-web.png')} style={styles.picture} alt="" />
        <Text style={styles.text}>Please login from the web browser to view this page</Text>
        <View style={styles.buttonRow}>
          <RoundedButton label="View in browser" onPress={openBrowser} />
        </View>
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(20) },
  picture: {
    width: appWindow.width / (isLargeScreen ? 1.8 : 1.4),
    height: appWindow.width / (isLargeScreen ? 2.1 : 1.7),
    resizeMode: 'contain',
  },
  text: {
    marginVertical: moderateScale(20),
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    textAlign: 'center',
  },
  buttonRow: { alignSelf: 'stretch', flexDirection: 'row' },
});
