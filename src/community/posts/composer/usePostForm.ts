import { useState } from 'react';
import { pause } from '@/core/pause';
import { readerId, type UserDetails } from '@/core/session';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { useTask } from '@/ui/useTask';
import { usePostEligibility } from '../usePostEligibility';
import { emptyPost, type PostValues, postErrors } from './postRules';
import { useUploads } from './useUploads';

/** What is asked or told over the editor. */
export type EditorNotice =
  | { kind: 'error' | 'pending'; message: string }
  | { kind: 'created'; slug: string }
  | { kind: 'restricted' | 'leaving' | 'soon' };

type PostFormOptions = {
  user: UserDetails | null;
  /** The account that posts. */
  authorId: string | undefined;
  /** Creates the post, and gives what is told then. */
  send: (values: PostValues) => Promise<EditorNotice>;
  onClose: () => void;
};

/** What is written and picked for a new post, until the backend has it. A failure loses nothing of it. */
export function usePostForm({ user, authorId, send, onClose }: PostFormOptions) {
  const { mayPost } = usePostEligibility(authorId);
  const [notice, setNotice] = useState<EditorNotice>();

  /** A phone opens no dialog while another still closes. */
  async function showSoon(next: EditorNotice) {
    setNotice({ kind: 'soon' });
    await pause(500);
    setNotice(next);
  }
  const fail = (message: string) => void showSoon({ kind: 'error', message });

  const form = useForm({
    empty: emptyPost,
    errorsOf: postErrors,
    errorTime: 3000,
    send,
    onSent(created) {
      form.reset();
      void showSoon(created);
    },
    onFailure: fail,
    failed: 'Your post has not been published.',
  });
  const check = useTask(fail, { failed: 'Your post has not been published.' });

  const { text, uploads } = form.values;
  const hasText = text.trim() !== '';
  useUnsavedWork(hasText || uploads.length > 0, { onClose });

  return {
    form,
    files: useUploads({
      userId: readerId(user) ?? '',
      uploads,
      change: (next) => form.change((values) => ({ uploads: next(values.uploads) })),
      onRefusal: (message) => setNotice({ kind: 'error', message }),
    }),
    hasText,
    busy: check.busy || form.busy,
    post() {
      if (notice) return;
      check.run(mayPost, (allowed) => (allowed ? form.submit() : void showSoon({ kind: 'restricted' })));
    },
    notice,
    setNotice,
    closeNotice: () => setNotice(undefined),
  };
}

export type PostForm = ReturnType<typeof usePostForm>;
