/*
 * Shows the comment and the file of one question in a dialog that slides in. The caller's
 * `explanation` both fills the dialog and opens it, so closing means that the caller clears it
 * through `onClose`. A file other than a picture comes back from ExplanationFile as an address,
 * which is then saved under a stamped name.
 */
import { StyleSheet } from 'react-native';
import { colors, isLargeScreen, size } from '@/core/theme';
import { stampedName } from '@/device/fileName';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { saveFile } from '@/ui/files/saveFile';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { showSnackbar } from '@/ui/snackbar';
import type { Explanation } from '../records';
import { ExplanationFile } from './ExplanationFile';

type ImageModalProps = {
  /** Nothing hides it. */
  explanation: Explanation | undefined;
  onClose: () => void;
};

/** Explains the answer of a question, with a picture in place or another file to download. */
export function ImageModal({ explanation, onClose }: ImageModalProps) {
  // While hidden there is no explanation, and the empty object leaves both parts undefined, so
  // neither is drawn.
  const { comment, attachment } = explanation ?? {};

  // The address comes as an argument, so it outlives the explanation that closing clears.
  const download = async (address: string) => {
    // Closes before the wait, so the dialog does not stand open while the file is being saved.
    onClose();
    // Any outcome but 'failed' is announced as a success.
    const outcome = await saveFile(address, stampedName('Question_Attachment', address));
    if (outcome !== 'failed') showSnackbar('File downloaded successfully', { duration: 4000 });
  };

  return (
    <Overlay
      visible={explanation !== undefined}
      label="Answer explanation"
      onDismiss={onClose}
      animation="slide"
      backdrop="#00000080"
    >
      <DialogCard buttons={<RoundedButton label="Close" onPress={onClose} />} style={styles.card}>
        {Boolean(comment) && (
          <DialogText numberOfLines={6} style={styles.comment}>
            {comment}
          </DialogText>
        )}
        {attachment?.attachmentUrl && (
          <ExplanationFile address={attachment.attachmentUrl} type={attachment.attachmentType} onDownload={download} />
        )}
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: isLargeScreen ? { maxHeight: '70%', width: '80%' } : { maxHeight: '80%', width: '90%' },
  comment: { alignSelf: 'stretch', color: colors.primaryBlack, fontSize: size.title, textAlign: 'left' },
});
