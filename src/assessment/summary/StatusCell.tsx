import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { Cell } from '../Cell';
import { useStatus } from '../useStatus';
import type { ListedAssessment } from './records';

type StatusCellProps = {
  item: ListedAssessment;
  /** Goes on with a draft, for its author. */
  onOpenDraft: (() => void) | undefined;
};

const dots: Partial<Record<string, string>> = {
  DRAFT: colors.lowGrey,
  SCHEDULE: colors.lightGreen,
  COMPLETED: colors.lightGreen,
};

/** Where an assessment stands now, with the time until it begins or ends. */
export function StatusCell({ item, onOpenDraft }: StatusCellProps) {
  const { status, countdown } = useStatus(item);

  return (
    <Cell label="Status">
      <View style={styles.status}>
        <View style={[styles.dot, { backgroundColor: dots[status] ?? colors.red }]} />
        {status === 'COMPLETED' && <Text style={styles.text}>Completed</Text>}
        {status === 'DRAFT' &&
          (onOpenDraft ? (
            <Touchable hitSlop={14} onPress={onOpenDraft}>
              <Text style={[styles.text, styles.link]}>Draft</Text>
            </Touchable>
          ) : (
            <Text style={styles.text}>Draft</Text>
          ))}
        {status !== 'COMPLETED' && status !== 'DRAFT' && (
          <>
            <Text style={styles.text}>{status === 'SCHEDULE' ? 'Starts in' : 'Ends in'}</Text>
            <Text style={[styles.text, { color: status === 'SCHEDULE' ? colors.Highlight : colors.red }]}>
              {countdown}
            </Text>
          </>
        )}
      </View>
    </Cell>
  );
}

const styles = StyleSheet.create({
  status: { alignItems: 'flex-start', gap: 2 },
  dot: { borderRadius: 5, height: 10, marginTop: 2, width: 10 },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
  link: { color: colors.OldPink, textDecorationLine: 'underline' },
});
