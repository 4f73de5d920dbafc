import type { Project } from '@/core/records/projects';
import { actingInstituteId, type Session } from '@/core/session';
import { contributorId } from '@/core/session/communityIds';
import { createCommunityPost } from '../../posts/composer/api';
import { postRequest } from '../../posts/composer/postRules';
import { usePostForm } from '../../posts/composer/usePostForm';

/** A new post for a project: it stands in the project's own community, under its topic. */
export function useContribution(session: Session, project: Project, onClose: () => void) {
  const authorId = contributorId(session);

  return usePostForm({
    user: session.user,
    authorId,
    onClose,
    async send(values) {
      const request = postRequest(values, {
        userId: authorId,
        instituteId: actingInstituteId(session) ?? undefined,
        category: project.category ?? '',
        communityCategory: project.communityCategory ?? '',
      });
      return { kind: 'created', slug: await createCommunityPost({ ...request, entityId: project.projectId }) };
    },
  });
}
