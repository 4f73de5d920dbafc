import { Attachments } from './Attachments';
import { PostTextField } from './PostTextField';
import type { PostForm } from './usePostForm';

/** The text and the files of a new post. */
export function ContentFields({ form, files }: Pick<PostForm, 'form' | 'files'>) {
  const text = form.text('text');

  return (
    <>
      <PostTextField
        {...text}
        onChangeText={(value) => {
          form.setErrors({});
          text.onChangeText(value);
        }}
      />
      <Attachments
        uploads={form.values.uploads}
        onPick={files.pick}
        onRetry={files.send}
        onRemove={files.remove}
        title={form.text('title')}
        error={form.errors.uploads}
      />
    </>
  );
}
