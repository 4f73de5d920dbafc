import { uploadFile } from '@/core/api/uploadFile';
import type { Attachment } from '@/core/records/attachments';
import { pickDocument } from '@/device/pickFile';
import { useTask } from '@/ui/useTask';
import { checkProof } from './rules';

type ProofUploadRules = {
  userId: string;
  onUploaded: (attachment: Attachment) => void;
  onError: (reason: string) => void;
};

const NOT_UPLOADED = 'Your document could not be uploaded. Please try again.';

/** Lets the user choose the document that proves an address, and uploads it at once. */
export function useProofUpload({ userId, onUploaded, onError }: ProofUploadRules) {
  const { busy, run } = useTask(() => onError(NOT_UPLOADED));

  const pick = () =>
    run(
      async () => {
        const file = await pickDocument(['*/*']);
        if (!file) return {};
        const { attachmentType, error } = checkProof(file);
        if (!attachmentType) return { error };
        return { attachment: await uploadFile(file, { attachmentType, userId }) };
      },
      ({ attachment, error }) => {
        if (attachment) onUploaded(attachment);
        else if (error) onError(error);
      },
    );

  return { busy, pick };
}
