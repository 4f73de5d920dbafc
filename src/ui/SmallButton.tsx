import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from './icons/AppIcon';
import { Touchable } from './Touchable';

type SmallButtonProps = { glyph?: GlyphName; label: string; busy?: boolean; onPress: () => void };

/** For one of several actions beside each other. */
export const SmallButton = ({ glyph, label, busy, onPress }: SmallButtonProps) => (
  <Touchable aria-busy={busy} onPress={onPress} style={styles.button}>
    {busy && <ActivityIndicator size={moderateScale(isTablet ? 10 : 15)} color={colors.buttonColor} />}
    {glyph && !busy && <AppIcon name={glyph} size={moderateScale(isTablet ? 10 : 15)} color={colors.buttonColor} />}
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
