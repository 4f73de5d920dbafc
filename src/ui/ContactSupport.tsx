import { Platform, Pressable, StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { showAlert } from './alert';

/** Starts a mail to the people who help, and shows the address where there may be no mail app. */
export function ContactSupport() {
  const write = async () => {
    const opened = await openAddress(`mailto:${settings.SUPPORT_EMAIL}`);
    // A browser does not tell whether a mail was started.
    if (!opened || Platform.OS === 'web') showAlert('Contact Support', settings.SUPPORT_EMAIL);
  };

  return (
    <Pressable accessibilityRole="button" hitSlop={8} onPress={write}>
      <Text style={styles.text}>Contact Support</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: {
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
