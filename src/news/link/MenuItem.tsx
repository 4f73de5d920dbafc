import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type MenuItemProps = { glyph: GlyphName; label: string; onPress: () => void };

export function MenuItem({ glyph, label, onPress }: MenuItemProps) {
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.item}>
      <AppIcon name={glyph} size={20} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
