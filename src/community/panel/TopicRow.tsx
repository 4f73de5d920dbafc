import { StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type TopicRowProps = { label: string; glyph: GlyphName; selected: boolean; onPress: () => void };

export const TopicRow = ({ label, glyph, selected, onPress }: TopicRowProps) => (
  <Touchable aria-current={selected} onPress={onPress} style={styles.row}>
    <AppIcon name={glyph} size={moderateScale(18)} color={colors.OldPink} />
    <Text style={[styles.label, selected && styles.selected]}>{label}</Text>
    <AppIcon name="Next" size={moderateScale(12)} color={colors.OldPink} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 40 },
  label: { color: colors.dimGray, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  selected: { color: colors.Highlight },
});
