import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { LandingContainer } from './LandingContainer';
import { TAB_WIDTH } from './sizes';

/** The first page of a visitor, with the way to sign in always at hand. */
export function Landing() {
  const navigation = useNavigation();

  return (
    <View style={styles.screen}>
      <LandingContainer />
      <Touchable onPress={() => navigation.navigate('entry')} style={styles.tab}>
        <Text style={styles.label}>LOGIN</Text>
      </Touchable>
    </View>
  );
}

const TAB_LENGTH = moderateScale(100);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  tab: {
    alignItems: 'center',
    backgroundColor: colors.Highlight,
    borderBottomLeftRadius: moderateScale(10),
    borderTopLeftRadius: moderateScale(10),
    height: TAB_LENGTH,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: moderateScale(isTablet ? 200 : 350) + moderateScale(15),
    width: TAB_WIDTH,
  },
  label: {
    color: colors.primaryWhite,
    fontFamily: fonts.bold,
    fontSize: size.buttonText,
    textAlign: 'center',
    transform: [{ rotate: '90deg' }],
    width: TAB_LENGTH,
  },
});
