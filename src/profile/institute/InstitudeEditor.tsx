import { ProfilePhoto } from '@/ui/files/ProfilePhoto';
import { SubmitContext } from '@/ui/form/submit';
import { UpdateButton } from '@/ui/form/UpdateButton';
import { MessageModal } from '@/ui/MessageModal';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { AddressStatus } from './AddressStatus';
import { InstitudeProfileFrom } from './InstitudeProfileFrom';
import type { InstituteProfile } from './rules';
import { useInstitudeForm } from './useInstitudeForm';

type InstitudeEditorProps = {
  /** The school's own id. */
  id: string;
  profile: InstituteProfile;
  /** Somebody else's account shows the profile: photo, phone number and address are locked. */
  switched: boolean;
  /** Loads the profile again, once it is saved. */
  reload: () => Promise<unknown>;
  /** Once the user has read that it is saved. */
  onLeave: () => void;
};

export function InstitudeEditor({ id, profile, switched, reload, onLeave }: InstitudeEditorProps) {
  const state = useInstitudeForm(profile, id, reload);
  const { form, photo, modified, answer, closeAnswer } = state;

  return (
    <>
      <ProfilePhoto controller={photo} locked={switched} />
      <AddressStatus status={profile.addressStatus} />
      <SubmitContext value={modified && !photo.uploading ? form.submit : undefined}>
        <InstitudeProfileFrom profile={profile} state={state} switched={switched} />
      </SubmitContext>
      <UpdateButton modified={modified} busy={photo.uploading} onPress={form.submit} />
      <OverlayLoader visible={form.busy} />
      <MessageModal
        visible={answer !== undefined}
        message={answer?.message ?? ''}
        onClose={() => {
          closeAnswer();
          if (answer?.type === 'success') onLeave();
        }}
      />
    </>
  );
}
