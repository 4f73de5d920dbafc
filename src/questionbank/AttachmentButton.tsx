import { stampedName } from '@/device/fileName';
import { saveFile } from '@/ui/files/saveFile';
import { RoundAction } from '@/ui/RoundAction';
import { useTask } from '@/ui/useTask';

type AttachmentButtonProps = {
  address: string;
  /** Begins the name of the file. */
  prefix: string;
};

/** Downloads the file of a question. */
export function AttachmentButton({ address, prefix }: AttachmentButtonProps) {
  // `saveFile` tells of a failure.
  const { busy, run } = useTask(() => {});
  return (
    <RoundAction
      glyph="Download"
      label="Download the attachment"
      diameter={34}
      busy={busy}
      onPress={() => run(() => saveFile(address, stampedName(prefix, address)))}
    />
  );
}
