import { useEffect, useState } from 'react';
import { pause } from '@/core/pause';
import { readerId, type Session } from '@/core/session';
import { keepPage } from '@/device/keepPage';
import { useForm } from '@/ui/form/useForm';
import { useTask } from '@/ui/useTask';
import { checkEntityPermissionData } from '../api';
import { usePostEligibility } from '../usePostEligibility';
import { createCommunityPost } from './api';
import { emptyPost, type PostValues, pendingNotice, postErrors, postRequest } from './postRules';
import { usePostTarget } from './usePostTarget';
import { useUploads } from './useUploads';

/** What is asked or told over the editor. */
export type EditorNotice =
  | { kind: 'error' | 'pending'; message: string }
  | { kind: 'created'; slug: string }
  | { kind: 'restricted' | 'leaving' | 'soon' };

/** A new post from its first letter to the backend's answer. A failure loses nothing of it. */
export function usePostEditor(session: Session, murmo: boolean, onClose: () => void) {
  const { user } = session;
  const author = usePostTarget(session, murmo);
  const { target } = author;
  const { mayPost } = usePostEligibility(target?.userId);
  const [notice, setNotice] = useState<EditorNotice>();

  /** A phone opens no dialog while another still closes. */
  async function showSoon(next: EditorNotice) {
    setNotice({ kind: 'soon' });
    await pause(500);
    setNotice(next);
  }
  const fail = (message: string) => void showSoon({ kind: 'error', message });

  async function send(values: PostValues) {
    if (!target) throw new Error('No place to post in');
    const [slug, reviewedFirst] = await Promise.all([
      createCommunityPost(postRequest(values, target)),
      // It only chooses the words of the notice.
      checkEntityPermissionData(target.reviewerId).catch(() => false),
    ]);
    return { slug, pending: pendingNotice(reviewedFirst, user?.type) };
  }

  const form = useForm({
    empty: emptyPost,
    errorsOf: postErrors,
    errorTime: 3000,
    send,
    onSent({ slug, pending }) {
      form.reset();
      void showSoon(pending ? { kind: 'pending', message: pending } : { kind: 'created', slug });
    },
    onFailure: fail,
  });
  const check = useTask(fail);

  const { text, uploads } = form.values;
  const isEmpty = text.trim() === '';
  const isKept = !isEmpty || uploads.length > 0;
  useEffect(() => (isKept ? keepPage() : undefined), [isKept]);

  return {
    author,
    form,
    files: useUploads({
      userId: readerId(user) ?? '',
      uploads,
      change: (next) => form.change((values) => ({ uploads: next(values.uploads) })),
      onRefusal: (message) => setNotice({ kind: 'error', message }),
    }),
    busy: check.busy || form.busy,
    post() {
      if (notice) return;
      check.run(mayPost, (allowed) => (allowed ? form.submit() : void showSoon({ kind: 'restricted' })));
    },
    cancel() {
      if (notice) return;
      if (isEmpty) onClose();
      else setNotice({ kind: 'leaving' });
    },
    notice,
    closeNotice: () => setNotice(undefined),
  };
}
