import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Session } from '@/core/session';
import { colors, moderateScale } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Overlay } from '@/ui/Overlay';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Attachments } from './Attachments';
import { AuthorFields } from './AuthorFields';
import { EditorNotices } from './EditorNotices';
import { PostTextField } from './PostTextField';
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
  const text = form.text('text');

  return (
    <Overlay visible label="New post" onDismiss={cancel} animation="slide">
      <SafeAreaView style={styles.page}>
        <ScreenWithPadding>
          <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={styles.form}>
            <FormScroll style={styles.fields}>
              <AuthorFields user={session.user} author={author} />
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
              <TopicFields author={author} />
              <View style={styles.buttons}>
                <RoundedButton outlined label="Cancel" onPress={cancel} style={styles.button} />
                <RoundedButton label="Post" onPress={post} disabled={!author.target?.mayPost} style={styles.button} />
              </View>
            </FormScroll>
          </KeyboardAvoidingView>
        </ScreenWithPadding>
      </SafeAreaView>
      <OverlayLoader visible={busy} />
      <EditorNotices notice={notice} onHide={closeNotice} onClose={onClose} onPosted={onPosted} onView={onView} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.lightGray, flex: 1, width: '100%' },
  form: { flex: 1 },
  fields: { gap: moderateScale(14), padding: moderateScale(16) },
  buttons: { flexDirection: 'row', gap: moderateScale(12), marginTop: 8 },
  button: { flexBasis: 0 },
});
