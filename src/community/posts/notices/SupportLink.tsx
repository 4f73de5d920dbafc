import { StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors } from '@/core/theme';
import { linkTo } from '@/ui/linkTo';

type SupportLinkProps = {
  by: 'mail' | 'phone';
  color?: string;
};

/** Writes to the people who help, or calls them. */
export function SupportLink({ by, color = colors.Highlight }: SupportLinkProps) {
  const contact = by === 'mail' ? settings.SUPPORT_EMAIL : settings.SUPPORT_PHONE;
  const address = by === 'mail' ? `mailto:${contact}` : `tel:${contact.replaceAll(' ', '')}`;
  return (
    <Text {...linkTo(address)} style={[styles.link, { color }]}>
      {contact.replaceAll(' ', '\u00a0')}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
});
