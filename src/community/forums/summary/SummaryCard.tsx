import { StyleSheet, View } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { paddedDate } from '@/core/text/dates';
import { moderateScale } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import { SummaryTitle } from '../../summary/SummaryTitle';
import { summaryFields } from './summaryFields';

type SummaryCardProps = {
  forum: Forum;
  onOpen: () => void;
  /** What those may do who look after the forums. */
  actions?: { edit: () => void; remove: () => void; removing: boolean; waiting: boolean };
};

export const SummaryCard = ({ forum, onOpen, actions }: SummaryCardProps) => (
  <View role="article" style={styles.card}>
    <FieldLine label="Date:" value={paddedDate(forum.createTime)} />
    <View>
      <SummaryTitle title={forum.title || 'Untitled'} />
    </View>
    {summaryFields(forum).map(([label, value]) => (
      <FieldLine key={label} label={label} value={value} />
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

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  actions: { alignSelf: 'flex-end', flexDirection: 'row', gap: 12, paddingTop: 4 },
});
