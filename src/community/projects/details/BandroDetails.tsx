import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { PostGone } from '../../posts/details/PostGone';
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
        <PostGone what="project" forVisitors />
      )}
    </ScreenWithPadding>
  );
}
