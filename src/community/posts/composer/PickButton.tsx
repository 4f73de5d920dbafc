import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { TILE } from './FileTile';

type PickButtonProps = {
  glyph: GlyphName;
  label: string;
  onPress: () => void;
  /** As large as a file beside it, not as wide as there is room. */
  asTile?: boolean;
};

/** Lets the user pick files of one kind. */
export const PickButton = ({ glyph, label, onPress, asTile = false }: PickButtonProps) => (
  <Touchable onPress={onPress} style={[styles.button, asTile ? styles.tile : styles.wide]}>
    <AppIcon name={glyph} size={moderateScale(isTablet ? 20 : 24)} color={colors.OldPink} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderColor: colors.borderColor,
    borderRadius: moderateScale(12),
    borderWidth: 1,
    gap: 4,
    justifyContent: 'center',
  },
  wide: { flex: 1, minHeight: moderateScale(64) },
  tile: { height: TILE, width: TILE },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
});
