import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { SubmitContext } from '@/ui/form/submit';
import { TextField } from '@/ui/form/TextField';
import { hasNoErrors } from '@/ui/form/useForm';
import { RoundedButton } from '@/ui/RoundedButton';
import { useExpiring } from '@/ui/useExpiring';
import { PhotoField } from '../PhotoField';
import { usePhotoField } from '../usePhotoField';
import { announcementErrors } from './announcementErrors';
import type { Announcements } from './useAnnouncements';

type AnnouncementEditorProps = { announcements: Announcements; userId: string };

const ERROR_TIME = 2000;

/** Writes a new announcement, or changes one. */
export function AnnouncementEditor({ announcements, userId }: AnnouncementEditorProps) {
  const { draft, edit, add, close } = announcements;
  const [errors, setErrors] = useExpiring({ title: '', message: '' }, ERROR_TIME);
  const photo = usePhotoField(userId, (attachmentUrl) => edit({ attachmentUrl }));

  const save = () => {
    const found = announcementErrors(draft);
    setErrors(found);
    if (hasNoErrors(found)) add();
  };

  return (
    <SubmitContext value={photo.uploading ? undefined : save}>
      <View role="group" aria-label="Special Announcement" style={styles.editor}>
        <TextField
          label="Title"
          required
          placeholder="Enter title"
          value={draft.title}
          error={errors.title}
          onChangeText={(title) => edit({ title })}
        />
        <TextField
          label="Message"
          required
          multiline
          placeholder="Type a message"
          value={draft.message}
          error={errors.message}
          onChangeText={(message) => edit({ message })}
        />
        <PhotoField
          photo={photo}
          name="Picture"
          uploadLabel="Upload Image"
          address={draft.attachmentUrl}
          onRemove={() => edit({ attachmentUrl: null })}
        />
        <View style={styles.buttons}>
          <RoundedButton
            label={draft.place === null ? 'Add' : 'Update'}
            onPress={save}
            busy={photo.uploading}
            style={styles.half}
          />
          <RoundedButton label="Cancel" onPress={close} outlined style={styles.half} />
        </View>
      </View>
    </SubmitContext>
  );
}

const styles = StyleSheet.create({
  editor: { borderColor: colors.lowGrey, borderRadius: 14, borderWidth: 1, gap: 10, padding: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  half: { flexBasis: 0 },
});
