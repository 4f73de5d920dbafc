import { Pressable, StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { showAlert } from './alert';

/** Starts a mail to the people who help. A device without a mail app shows the address. */
export function ContactSupport() {
  const write = async () => {
    if (!(await openAddress(`mailto:${settings.SUPPORT_EMAIL}`))) showAlert('Contact Support', settings.SUPPORT_EMAIL);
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
