import { useNavigation } from '@react-navigation/native';
import { pause } from '@/core/pause';
import type { Session } from '@/core/session';
import { ContentFields } from '../../posts/composer/ContentFields';
import { EditorNotices } from '../../posts/composer/EditorNotices';
import { EditorPage } from '../../posts/composer/EditorPage';
import { KeyField } from '../../posts/composer/KeyField';
import type { CreatePostProps } from './CreatePost';
import { useContribution } from './useContribution';

export function ContributionEditor({
  session,
  project,
  visible,
  onClose,
  onPosted,
}: CreatePostProps & { session: Session }) {
  const navigation = useNavigation();
  const { form, files, busy, post, notice, closeNotice } = useContribution(session, project, onClose);
  const { communityCategory, category, title } = project;

  function finish() {
    closeNotice();
    onPosted();
  }

  async function view(slug: string) {
    finish();
    await pause(500);
    navigation.navigate('FeedDetails', { slug, projectTitle: title });
  }

  return (
    <EditorPage
      visible={visible}
      label="New contribution"
      busy={busy}
      // What is about to be told stands over this page.
      onCancel={() => notice || onClose()}
      onPost={post}
      notices={<EditorNotices notice={notice} onHide={closeNotice} onClose={onClose} onPosted={finish} onView={view} />}
    >
      <ContentFields form={form} files={files} />
      {communityCategory && <KeyField label="Community" keys={[communityCategory]} selected={communityCategory} />}
      {category && <KeyField label="Topic" keys={[category]} selected={category} />}
    </EditorPage>
  );
}
