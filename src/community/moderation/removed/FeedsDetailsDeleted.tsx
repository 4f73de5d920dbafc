/*
 * Loads one removed post by its slug, on behalf of the institute that the session and the route
 * point to, and shows it without any actions. The session comes first: it yields the institute and
 * the reader, which the load needs, and the layout then shows the record, the failure or the
 * "gone" message.
 */
import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { readerId } from '@/core/session';
import { removedPostInstituteId } from '@/core/session/communityIds';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { getFeedsDetails } from '../../posts/api';
import { PostGone } from '../../posts/details/PostGone';
import { PostLayout } from '../../posts/details/PostLayout';
import { useReadAs } from '../../posts/identities/useReadAs';

/** A post that was removed after reports. It can only be read. */
export function FeedsDetailsDeleted() {
  const { goBack } = useNavigation();
  const { slug = '', murmo = false, projectTitle } = useParams('FeedDetailsDeleted');
  const session = useSession();
  // Stays undefined until the session is there. It is part of the load's key, so what was read for
  // one institute is not taken for another's.
  const instituteId = session && removedPostInstituteId(session, murmo);
  const { record, failed, reload } = useReadAs(session, {
    key: ['removed post', slug, instituteId],
    read: async (postRequestingUserId) => (slug ? getFeedsDetails({ postRequestingUserId, slug, instituteId }) : null),
    readerId: readerId(session?.user ?? null),
  });

  // A session without a user gets null for the post whatever the load holds, whereas a session
  // still being read passes the record on as it is.
  return (
    <ScreenWithPadding>
      <ProfileHeader title="Feeds" goBack={goBack} />
      <PostLayout
        post={session?.user === null ? null : record}
        failed={failed}
        onRetry={reload}
        gone={<PostGone />}
        projectTitle={projectTitle}
      />
    </ScreenWithPadding>
  );
}
