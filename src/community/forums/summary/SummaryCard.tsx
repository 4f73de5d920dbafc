import { StyleSheet, Text, View } from 'react-native';
import type { Forum } from '@/core/store/forums';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { RoundAction } from '../../posts/comments/RoundAction';
import { summaryDay, summaryFields } from './summaryFields';

type SummaryCardProps = {
  forum: Forum;
  onOpen: () => void;
  /** What those may do who look after the forums. */
  actions?: { edit: () => void; remove: () => void; removing: boolean; waiting: boolean };
};

export const SummaryCard = ({ forum, onOpen, actions }: SummaryCardProps) => (
  <View role="article" style={styles.card}>
    <Field field={summaryDay(forum)} />
    <View>
      <Text style={styles.label}>{'Title: '}</Text>
      <Text numberOfLines={2} style={styles.title}>
        {forum.title || 'Untitled'}
      </Text>
    </View>
    {summaryFields(forum).map((field) => (
      <Field key={field[0]} field={field} />
    ))}
    <CardButton label={forum.title || 'Untitled'} onPress={onOpen} />
    {actions && (
      <View style={styles.actions}>
        <RoundAction glyph="Edit" label="Edit" diameter={34} onPress={actions.edit} />
        <RoundAction
          glyph="Delet_Stroke"
          label="Delete"
          diameter={34}
          busy={actions.removing}
          disabled={actions.waiting}
          onPress={actions.remove}
        />
      </View>
    )}
  </View>
);

const Field = ({ field: [label, value] }: { field: [label: string, value: string] }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value || 'N/A'}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  field: { flexDirection: 'row', gap: 10 },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  value: {
    color: colors.primaryBlack,
    flex: 1,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textAlign: 'right',
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  actions: { alignSelf: 'flex-end', flexDirection: 'row', gap: 12, paddingTop: 4 },
});
