import type { Session } from '@/core/session';
import { AuthorFields } from './AuthorFields';
import { ContentFields } from './ContentFields';
import { EditorNotices } from './EditorNotices';
import { EditorPage } from './EditorPage';
import { TopicFields } from './TopicFields';
import { usePostEditor } from './usePostEditor';

type PostEditorProps = {
  session: Session;
  murmo: boolean;
  onClose: () => void;
  /** Closed after a post was created. */
  onPosted: () => void;
  /** Closed to see the new post. */
  onView: (slug: string) => void;
};

/** The page on which a post is written. It starts empty at each opening. */
export function PostEditor({ session, murmo, onClose, onPosted, onView }: PostEditorProps) {
  const { author, form, files, busy, post, cancel, notice, closeNotice } = usePostEditor(session, murmo, onClose);

  return (
    <EditorPage
      visible
      label="New post"
      busy={busy}
      onCancel={cancel}
      onPost={post}
      locked={!author.target?.mayPost}
      notices={
        <EditorNotices notice={notice} onHide={closeNotice} onClose={onClose} onPosted={onPosted} onView={onView} />
      }
    >
      <AuthorFields user={session.user} author={author} />
      <ContentFields form={form} files={files} />
      <TopicFields author={author} />
    </EditorPage>
  );
}
