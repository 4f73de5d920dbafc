/*
 * Loads the decisions on one post, named by the route's parameters, and lists them in a table. The
 * first column repeats the name from the route in each row, while the last shows who made that
 * decision. The heading stands from the start; the waiting sign appears only while there are no
 * rows yet, so a reload does not put it under rows already shown.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { paddedDate } from '@/core/text/dates';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { type ApprovalHistoryEntry, getApprovalHistory } from '../api';
import { TableRow } from '../TableRow';

/**
 * The order has to match the cells of the rows below, as headings and cells are paired by position
 * alone.
 */
const columns = ['Name', 'Date', 'Status', 'Removed by'];

/**
 * Being a Record over all visibilities, it fails to compile when one is added without a label.
 * BLOCKED, for example, reads "Declined".
 */
const statuses: Record<NonNullable<ApprovalHistoryEntry['postVisibility']>, string> = {
  ANYONE: 'Anyone',
  BLOCKED: 'Declined',
  PENDING_APPROVAL: 'Pending Approval',
};

/** What was decided on a post, when and by whom. */
export function ApprovalHistory() {
  const { goBack } = useNavigation();
  // A missing name becomes an empty string, which still fills its cell and keeps the dates under
  // their heading.
  const { postId = '', username = '' } = useParams('ApprovalHistory');
  // Without a post's ID nothing is asked for. The ID is part of the key, so one post's history is
  // not shown for another.
  const { data, loading, failed, reload } = useLoad(['approval history', postId], () => getApprovalHistory(postId), {
    enabled: postId !== '',
  });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="History" goBack={goBack} />
      <ScrollView>
        <View role="table">
          <TableRow heading>{columns}</TableRow>
          {data?.map((entry) => (
            <TableRow key={entry.id}>
              {username}
              {paddedDate(entry.updatedTime)}
              {entry.postVisibility ? statuses[entry.postVisibility] : '-'}
              {entry.username || '-'}
            </TableRow>
          ))}
        </View>
        {loading && !data && <Waiting />}
        {failed && <Notice text="The history could not be loaded." onRetry={reload} />}
      </ScrollView>
    </ScreenWithPadding>
  );
}
