import { useNavigation } from '@react-navigation/native';
import { useGuardedExit } from '@/ui/leaving/useGuardedExit';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';

type ClosedAttemptProps = {
  loading: boolean;
  /** None where no assessment was chosen. */
  onRetry: (() => void) | undefined;
};

/** Before the questions have come. */
export function ClosedAttempt({ loading, onRetry }: ClosedAttemptProps) {
  const navigation = useNavigation();
  // Leads to the list, where the back key would else open another tab: there the time would start unseen.
  useGuardedExit(navigation.goBack);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Assessment" goBack={navigation.goBack} />
      {loading && <Waiting />}
      {!loading && onRetry && (
        <Notice text="The questions could not be loaded. Your time has not started yet." onRetry={onRetry} />
      )}
      {!onRetry && <Notice text="Please choose an assessment from your list." />}
    </ScreenWithPadding>
  );
}
