import { useNavigation } from '@react-navigation/native';
import { type GestureResponderEvent, StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts } from '@/core/theme';
import { openAddress } from '@/device/openAddress';

type LegalLinkProps = { text: string; link: 'privacy' | 'mail' };

const mailAddress = `mailto:${settings.SUPPORT_EMAIL}`;

/** A link inside a legal text. */
export function LegalLink({ text, link }: LegalLinkProps) {
  const navigation = useNavigation();
  const isMail = link === 'mail';

  const open = (event: GestureResponderEvent) => {
    event.preventDefault();
    if (isMail) openAddress(mailAddress);
    else navigation.navigate('Privacy');
  };
  // In a browser only a link with an address can be reached and opened by keyboard.
  const address = { href: isMail ? mailAddress : '#' };

  return (
    <Text {...address} accessibilityRole="link" onPress={open} style={isMail ? styles.mail : styles.privacy}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  mail: { color: colors.OldPink, fontFamily: fonts.semibold },
  privacy: { color: colors.OldPink, textDecorationLine: 'underline' },
});
