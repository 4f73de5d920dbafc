import type { Session } from '@/core/session';
import { checkEntityPermissionData } from '../api';
import { createCommunityPost } from './api';
import { pendingNotice, postRequest } from './postRules';
import { usePostForm } from './usePostForm';
import { usePostTarget } from './usePostTarget';

/** A new post from its first letter to the backend's answer. */
export function usePostEditor(session: Session, murmo: boolean, onClose: () => void) {
  const { user } = session;
  const author = usePostTarget(session, murmo);
  const { target } = author;

  const editor = usePostForm({
    user,
    authorId: target?.userId,
    onClose,
    async send(values) {
      if (!target) throw new Error('No place to post in');
      const [slug, reviewedFirst] = await Promise.all([
        createCommunityPost(postRequest(values, target)),
        // It only chooses the words of the notice.
        checkEntityPermissionData(target.reviewerId).catch(() => false),
      ]);
      const message = pendingNotice(reviewedFirst, user?.type);
      return message ? { kind: 'pending', message } : { kind: 'created', slug };
    },
  });

  return {
    ...editor,
    author,
    cancel() {
      if (editor.notice) return;
      if (editor.hasText) editor.setNotice({ kind: 'leaving' });
      else onClose();
    },
  };
}
