import { useNavigation } from '@react-navigation/native';
import { assessmentViewerId } from '@/core/session/assessmentIds';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { AssessmentCard } from './AssessmentCard';
import { CandidateList } from './CandidateList';
import { CreateButton } from './CreateButton';
import { FilterBar } from './FilterBar';
import { SummaryList } from './SummaryList';
import { useSummary } from './useSummary';
import { useTaught } from './useTaught';

/** The assessments of a faculty member or of a whole school, where the school also finds its candidates' results. */
export function AssessmentSummary() {
  const navigation = useNavigation();
  const session = useSession();
  const user = session?.user;
  const viewerId = session && assessmentViewerId(session);
  const summary = useSummary(session);
  const taught = useTaught(session);
  const isFaculty = user?.type === 'FACULTY';
  const filter = summary.canFilter && (
    <FilterBar summary={summary} taught={taught} isSchool={user?.type === 'INSTITUTE'} />
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Assessment" goBack={navigation.goBack} />
      {user && summary.mode === 'candidate' ? (
        <CandidateList user={user} filter={filter} username={summary.sought} />
      ) : (
        <SummaryList
          list={summary.list}
          filter={filter}
          what="assessments"
          keyOf={({ id }) => id}
          renderCard={(item) => <AssessmentCard key={item.id} item={item} isFaculty={isFaculty} viewerId={viewerId} />}
        />
      )}
      {isFaculty && taught.writesNews !== undefined && (
        <CreateButton instituteId={user.instituteId} writesNews={taught.writesNews} />
      )}
      <PromotionScreen once screenName="ASSESSEMENT" userId={viewerId} />
    </ScreenWithPadding>
  );
}
