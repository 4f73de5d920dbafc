/*
 * Draws one reported post or forum as a table row. Pressing the count leads to those who reported
 * it, and pressing the eye opens the entity itself. Where a decision is still allowed the fourth
 * cell is a menu that hands the choice to the parent; otherwise it tells the outcome, with the
 * name of who decided beside it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import type { ReportedEntity } from '@/core/records/reports';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RowMenu } from '@/ui/popover/RowMenu';
import { Touchable } from '@/ui/Touchable';
import { TableRow } from '../TableRow';
import { outcomeOf, slugOf } from './outcome';
import type { ReportDecision } from './useReportedPosts';

type ReportedRowProps = {
  entity: ReportedEntity;
  /** Its decision is on its way. */
  busy: boolean;
  /** Another one's is. */
  waiting: boolean;
  /**
   * Passes the choice on without changing the row, which shows an outcome once the entity itself
   * has changed.
   */
  onDecide: (decision: ReportDecision) => void;
};

/** A reported post or forum: who reported it, what it says, and what became of it. */
export function ReportedRow({ entity, busy, waiting, onDecide }: ReportedRowProps) {
  const navigation = useNavigation();
  const { entityId, entityType, reportCount } = entity;
  // Both are dashes while the status is missing or INITIATED. That also covers a row that somebody
  // else decided on: its menu is gone, but how it ended is not known yet.
  const { action, actor } = outcomeOf(entity);
  // Once removed there is no page to open, so View is disabled and turns silver. An ignored one
  // can still be opened.
  const isGone = entity.status === 'ACTION_TAKEN_AND_DELETED';

  const open = () => {
    // What follows the last slash of the description: "posts/my-day" gives "my-day", and a missing
    // description gives an empty slug.
    const slug = slugOf(entity);
    if (entityType !== 'FORUM') return navigation.navigate('FeedDetails', { slug });
    // A forum has its own screen, which takes the id along with the slug.
    navigation.navigate('ForumView', { item: { slug, entityId }, murmo: true });
  };

  // The five cells stand in the order of the table's headings; a cell added or moved here needs
  // the same there.
  return (
    <TableRow>
      {formatStringRegex(entityType)}
      <Touchable
        accessibilityLabel={`Reports: ${reportCount}`}
        onPress={() => navigation.navigate('ReportedByUsers', { entityId })}
        style={styles.control}
      >
        <Text style={styles.count}>{reportCount}</Text>
      </Touchable>
      <Touchable accessibilityLabel="View" disabled={isGone} onPress={open} style={styles.control}>
        <AppIcon
          name="View"
          size={moderateScale(isLargeScreen ? 12 : 18)}
          color={isGone ? colors.silver : colors.OldPink}
        />
      </Touchable>
      {entity.actionAllowed ? (
        <RowMenu
          label="Action"
          busy={busy}
          disabled={waiting}
          actions={[
            { label: 'Remove', ruled: true, onPress: () => onDecide('remove') },
            { label: 'Ignore', onPress: () => onDecide('ignore') },
          ]}
        />
      ) : (
        action
      )}
      {actor}
    </TableRow>
  );
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  count: {
    color: colors.OldPink,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    textDecorationLine: 'underline',
  },
});
