import { useState } from 'react';
import type { Post } from '@/core/records/posts';
import { changeRecord } from '@/core/store/changeRecord';
import type { TextState } from '@/ui/form/useForm';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { checkEntityPermissionData, editCommunityPost } from '../api';
import { postTextErrors } from '../composer/textRules';
import { documentTitle, isDocument, withText } from './editedPost';
import { type PlaceName, places } from './places';

export type EditPostOptions = {
  post: Post;
  place: PlaceName;
  mayPost: () => Promise<boolean>;
  /** `reviewed`: the institute has to approve the change before others see it. */
  onEdited: (reviewed: boolean) => void;
  /** The account may not post for the time being. */
  onRestricted: () => void;
};

const none: ReturnType<typeof postTextErrors> = {};

/** The new text of a post; it stays until it is sent. */
export function useEditPost({ post, place, mayPost, onEdited, onRestricted }: EditPostOptions) {
  const { appeals = false, errorsLast, titleClearsErrors = false } = places[place];
  const [text, setText] = useState(post.description ?? '');
  const [title, setTitle] = useState(documentTitle(post));
  const [errors, setErrors] = useExpiring(none, errorsLast);
  const [failure, setFailure] = useState('');
  const { busy, run } = useTask(setFailure, { failed: 'Your post has not been changed.' });

  /** Gives what follows. */
  async function send() {
    // First, so that who may not post learns that in any case.
    if (!(await mayPost())) return onRestricted;
    const found = postTextErrors({ text, title }, isDocument(post));
    if (found.text || found.title) return () => setErrors(found);

    const reviewed = !appeals && (await checkEntityPermissionData(post.instituteId));
    const request = { postId: post.id, description: text, attachmentTitle: title, appeal: appeals };
    await changeRecord('post', post.id, withText(post, text, title), () => editCommunityPost(request));
    return () => onEdited(reviewed);
  }

  const fieldOf = (
    value: string,
    setValue: (value: string) => void,
    error: string | undefined,
    clearsErrors: boolean,
  ): TextState => ({
    value,
    error,
    onChangeText(changed) {
      setValue(changed);
      if (clearsErrors) setErrors(none);
    },
  });

  return {
    text: fieldOf(text, setText, errors.text, true),
    title: fieldOf(title, setTitle, errors.title, titleClearsErrors),
    failure,
    busy,
    /** A new title alone is given up without a question. */
    isChanged: text.trim() !== (post.description ?? '').trim(),
    update() {
      setErrors(none);
      setFailure('');
      run(send, (next) => next());
    },
  };
}
