import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { RoundAction } from '@/ui/RoundAction';
import type { ClassRow } from './classRows';

type ClassRowCardProps = { row: ClassRow; onEdit: () => void; onRemove: () => void };

export const ClassRowCard = ({ row, onEdit, onRemove }: ClassRowCardProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.name}>
        {row.studentClass.label} - {row.sections.join(', ')}
      </Text>
      <Text style={styles.subjects}>{row.subjects.map(({ label }) => label).join(', ')}</Text>
    </View>
    <RoundAction glyph="Edit" label={`Edit ${row.studentClass.label}`} onPress={onEdit} />
    <RoundAction glyph="Delet_Stroke" label={`Remove ${row.studentClass.label}`} onPress={onRemove} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 12,
    flexDirection: 'row',
    gap: 10,
    padding: moderateScale(10),
    width: '100%',
  },
  texts: { flex: 1, gap: 2, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  subjects: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
