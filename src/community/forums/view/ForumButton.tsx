import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type ForumButtonProps = { glyph?: GlyphName; label: string; busy?: boolean; onPress: () => void };

/** One of the small buttons in a forum. */
export const ForumButton = ({ glyph, label, busy, onPress }: ForumButtonProps) => (
  <Touchable aria-busy={busy} onPress={onPress} style={styles.button}>
    {glyph && <AppIcon name={glyph} size={moderateScale(isTablet ? 10 : 15)} color={colors.buttonColor} />}
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderColor: colors.buttonColor,
    borderRadius: 20,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 16,
  },
  label: { color: colors.buttonColor, fontFamily: fonts.medium, fontSize: size.description },
});
