import { StyleSheet, View } from 'react-native';
import { rounded } from '@/core/text/rounded';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { Cell, CellRow } from '../../Cell';
import type { Assessment } from '../records';

type ScoresProps = {
  item: Assessment;
  /** Opens the answers, once they may be seen. */
  onView: (() => void) | undefined;
};

export function Scores({ item, onView }: ScoresProps) {
  const { subject, chapterCount, questionVisible } = item;
  const scoreOf = (score = 0) => (questionVisible || score !== 0 ? rounded(score) : '-');

  return (
    <View style={styles.rows}>
      <CellRow>
        <Cell label="Subject" value={subject?.name ?? 'Current Affairs'} />
        <Cell label="Topics" value={chapterCount} />
        <Cell label="%" value={scoreOf(item.percent)} />
      </CellRow>
      <CellRow>
        <Cell label="Total Score" value={scoreOf(item.marks)} />
        <Cell label="Right" value={scoreOf(item.right)} />
        <Cell label="Wrong" value={scoreOf(item.wrong)} />
      </CellRow>
      <CellRow>
        <Cell label="Skipped" value={scoreOf(item.skipped)} />
        <Cell label="Questions">
          <Touchable
            accessibilityLabel="View questions"
            disabled={!onView}
            hitSlop={8}
            onPress={onView}
            style={[styles.view, !onView && styles.dimmed]}
          >
            <AppIcon name="View" size={18} color={colors.primaryWhite} />
          </Touchable>
        </Cell>
        <Cell label="" />
      </CellRow>
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the cells above, beside which the chevron stands.
  rows: { gap: moderateScale(12), paddingRight: 16 },
  view: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: colors.buttonColor,
    borderRadius: 14,
    height: 28,
    justifyContent: 'center',
    width: 44,
  },
  dimmed: { opacity: 0.5 },
});
