import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { appWindow } from '@/device/window';
import { RoundedButton } from './RoundedButton';

/** Stands in for a page that only the web app has, and leads there. */
export const WebOnly = ({ url }: { url: string }) => (
  <View style={styles.content}>
    <Image source={require('../../assets/images/open-from-web.png')} style={styles.picture} alt="" />
    <Text style={styles.text}>Please login from the web browser to view this page</Text>
    <View style={styles.buttonRow}>
      <RoundedButton label="View in browser" onPress={() => openAddress(url)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    flex: 1,
    justifyContent: 'center',
    padding: moderateScale(20),
  },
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
