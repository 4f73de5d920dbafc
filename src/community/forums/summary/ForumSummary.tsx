import { useNavigation } from '@react-navigation/native';
import { useSession } from '@/core/session/useSession';
import { SummaryPage } from '../../summary/SummaryPage';
import { SummaryList } from './SummaryList';
import { useForumSummary } from './useForumSummary';

/** The forums of the own institute, for those who look after them or follow them. */
export function ForumSummary() {
  const navigation = useNavigation();
  const summary = useForumSummary(useSession());

  return (
    <SummaryPage
      title="Forum Summary"
      mayAdd={summary.mayManage}
      onView={() => navigation.navigate('GlobalForum', { murmo: true })}
    >
      <SummaryList {...summary} />
    </SummaryPage>
  );
}
