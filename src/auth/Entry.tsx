/*
 * Shows visitors the logo, the buttons for signing in and signing up, and the public menu. Each of
 * the two buttons logs an analytics event and then navigates to its screen, so the events count
 * presses, not completed sign-ins or registrations.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, isTablet, moderateScale, size, verticalScale } from '@/core/theme';
import { logEvent } from '@/device/analytics';
import { InfoMenu } from '@/public/infoMenu/InfoMenu';
import { Logo } from '@/ui/Logo';
import { RoundButton } from '@/ui/RoundButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Touchable } from '@/ui/Touchable';

/** Where visitors sign in, sign up or look around. */
export function Entry() {
  const navigation = useNavigation();

  const signIn = () => {
    // `id` is drawn anew at each press, so it cannot tie two presses to the same visitor.
    logEvent('login', { method: 'signin', id: Math.random(), event_name: 'signin' });
    navigation.navigate('loginType', { filter: false, header: true });
  };
  const signUp = () => {
    logEvent('sign_up', { method: 'signup', id: Math.random(), event_name: 'signup' });
    navigation.navigate('Signup', { cards: false });
  };

  // With `pop`, the back button returns to a Landing screen that is already in the stack instead
  // of putting a second one on top.
  return (
    <ScreenWithPadding>
      <View style={styles.back}>
        <RoundButton
          glyph="Previous"
          label="Back"
          onPress={() => navigation.navigate('Landing', undefined, { pop: true })}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Logo style={styles.logo} />
        <View style={styles.buttons}>
          <Touchable onPress={signIn} style={styles.button}>
            <Text style={styles.label}>Sign In</Text>
          </Touchable>
          <Touchable onPress={signUp} style={[styles.button, styles.signUp]}>
            <Text style={styles.label}>Sign Up</Text>
          </Touchable>
        </View>
        <View style={styles.menu}>
          <InfoMenu />
        </View>
      </ScrollView>
    </ScreenWithPadding>
  );
}

/**
 * Before scaling, the logo's box is 150 by 150 on a large screen and 200 wide by 100 high
 * elsewhere. `signUp` follows `button` in the style array, so it replaces the background and keeps
 * the rest.
 */
const styles = StyleSheet.create({
  back: { padding: 10 },
  content: { paddingBottom: moderateScale(20) },
  logo: {
    alignSelf: 'center',
    height: verticalScale(isLargeScreen ? 150 : 100),
    marginBottom: moderateScale(20),
    width: moderateScale(isLargeScreen ? 150 : 200),
  },
  buttons: { gap: 20, marginHorizontal: moderateScale(20) },
  button: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: isTablet ? moderateScale(30) : 30,
    paddingVertical: isTablet ? moderateScale(5) : 10,
  },
  signUp: { backgroundColor: colors.Highlight },
  label: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.bigButton },
  menu: { marginHorizontal: moderateScale(20), marginTop: moderateScale(isTablet ? 10 : 20) },
});
