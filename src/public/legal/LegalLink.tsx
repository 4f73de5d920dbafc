import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts } from '@/core/theme';
import { linkTo } from '@/ui/linkTo';

type LegalLinkProps = { text: string; link: 'privacy' | 'mail' };

/** A link inside a legal text. */
export function LegalLink({ text, link }: LegalLinkProps) {
  const navigation = useNavigation();

  return link === 'mail' ? (
    <Text {...linkTo(`mailto:${settings.SUPPORT_EMAIL}`)} style={styles.mail}>
      {text}
    </Text>
  ) : (
    <Text {...linkTo('#', () => navigation.navigate('Privacy'))} style={styles.privacy}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  mail: { color: colors.OldPink, fontFamily: fonts.semibold },
  privacy: { color: colors.OldPink, textDecorationLine: 'underline' },
});
