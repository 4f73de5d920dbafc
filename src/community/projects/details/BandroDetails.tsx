import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ProjectPage } from './ProjectPage';

/** One project. */
export function BandroDetails() {
  const { goBack } = useNavigation();
  const { item, requestingUserId } = useParams('BandroDetails');

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Project Details" goBack={goBack} />
      {item?.slug ? (
        <ProjectPage item={item} requestingUserId={requestingUserId} />
      ) : (
        <Notice text="There is no project to show here." />
      )}
    </ScreenWithPadding>
  );
}
