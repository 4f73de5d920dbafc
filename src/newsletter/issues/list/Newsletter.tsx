/*
 * Puts together the filter, the list of issues and the download with its question. `useIssues`
 * owns the wishes and the loaded list, `useIssueDownload` the question and the busy state; this
 * component only connects them to what is shown.
 */
import { useNavigation } from '@react-navigation/native';
import { readerId } from '@/core/session';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { IssueCard } from './IssueCard';
import { IssueFilter } from './IssueFilter';
import { useIssueDownload } from './useIssueDownload';
import { useIssues } from './useIssues';

/** The newsletters that have gone out in the reader's school. */
export function Newsletter() {
  const navigation = useNavigation();
  // What is left over after the named fields is spread into `IssueFilter`, so a field added to the
  // hook's result ends up there too unless it is taken out here.
  const { session, issues, failed, reload, ...filter } = useIssues();
  const { question, downloading, download } = useIssueDownload();

  // The filter stands outside all conditions, so a reader can choose again after a failure or an
  // empty list. Undefined issues mean waiting and an empty array means no records, so the two must
  // stay distinct.
  return (
    <ScreenWithPadding>
      <ProfileHeader title="Newsletter" goBack={navigation.goBack} />
      <IssueFilter {...filter} />
      {failed && <Notice text="The newsletters could not be loaded." onRetry={reload} />}
      {!issues && !failed && <Waiting />}
      {issues?.length === 0 && <Notice text="There are no records to display" />}
      {session && issues && issues.length > 0 && (
        <LongList
          data={issues}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <IssueCard issue={item} session={session} tinted={index % 2 === 1} onDownload={download} />
          )}
        />
      )}
      <QuestionDialogs question={question} />
      <OverlayLoader visible={downloading} />
      <PromotionScreen screenName="NEWSLETTER" userId={readerId(session?.user ?? null)} />
    </ScreenWithPadding>
  );
}
