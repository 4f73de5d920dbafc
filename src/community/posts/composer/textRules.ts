/** The most characters that a post may have. */
export const POST_LENGTH = 450;

type PostText = {
  text: string;
  /** Of its document. */
  title: string;
};

/** What is wrong with the text of a post, new or changed. */
export function postTextErrors({ text, title }: PostText, hasDocument: boolean): Partial<PostText> {
  return {
    text: text.trim() ? undefined : 'Post content cannot be empty. Please add details and try again.',
    title: !hasDocument || title.trim() ? undefined : 'Please add a document title to proceed.',
  };
}
