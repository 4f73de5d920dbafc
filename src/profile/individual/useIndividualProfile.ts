import { useEffect, useState } from 'react';
import { otpVerify, passwordChangeOtpResendIndividual, updateIndividualProfile } from '@/auth/api';
import { refusalOf } from '@/core/api/refusal';
import { isSame } from '@/core/isSame';
import { keepOwnRecord } from '@/core/session/keepOwnRecord';
import { photoOwnerId } from '@/core/session/profileIds';
import { getUserDataByCustomUrl } from '@/core/session/profiles';
import { useContactChange } from '@/ui/contact/useContactChange';
import { useProfilePhoto } from '@/ui/files/useProfilePhoto';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { sendOtpIndiPhoneVerify, sendOtpStudEmailVerify } from '../api';
import type { IndividualProfile } from '../records';
import { useOwnProfile } from '../useOwnProfile';
import { type IndividualValues, individualErrors, individualRequest, individualValues } from './rules';
import { useAgeConfirmation } from './useAgeConfirmation';

type Message = { type: 'success' | 'error'; text: string };

/** The profile of a reader, from the look-up to the save. */
export function useIndividualProfile() {
  const { user, profile, loading, failed, reload, find } = useOwnProfile<IndividualProfile>(({ type, customUrl }) =>
    getUserDataByCustomUrl({ type, customUrl }),
  );
  const [modified, setModified] = useState(false);
  const [message, setMessage] = useState<Message>();
  const ageForSave = useAgeConfirmation();
  const ageForContact = useAgeConfirmation();
  const photo = useProfilePhoto({ userId: photoOwnerId(user), onChange: () => setModified(true) });

  const form = useForm({
    empty: individualValues(),
    errorsOf: (values) => individualErrors(values, individualValues(profile ?? undefined)),
    send: async (values) => {
      if (!(await ageForSave.ask())) return null;
      const reply = await updateIndividualProfile(individualRequest(values, photo.photo, user?.customUrl));
      if (reply?.status !== '202 ACCEPTED') throw refusalOf(reply);
      await reload();
      return reply;
    },
    onSent: (reply) => {
      if (!reply) return;
      setModified(false);
      setMessage({ type: 'success', text: reply.message ?? '' });
    },
    onFailure: (text) => setMessage({ type: 'error', text }),
  });

  const { change } = form;
  const { setPhoto } = photo;
  useEffect(() => {
    if (profile) keepOwnRecord(profile);
  }, [profile]);

  useEffect(() => {
    // Each visit loads the profile again; what the reader has changed and not saved yet stays.
    if (!profile || modified) return;
    change(individualValues(profile));
    setPhoto(profile.attachment);
  }, [profile, modified, change, setPhoto]);

  useUnsavedWork(modified && (photo.isChanged || !isSame(individualValues(profile ?? undefined), form.values)));

  const edit = (part: Partial<IndividualValues>) => {
    setModified(true);
    change(part);
  };

  const contactRules = {
    resend: passwordChangeOtpResendIndividual,
    verify: otpVerify,
    delay: 100,
    otpErrorTime: Number.POSITIVE_INFINITY,
    askFirst: async () => {
      const accepted = await ageForContact.ask();
      // The backend may know the answer by now; the code does not wait for that.
      if (accepted) find().then(keepOwnRecord, () => {});
      return accepted;
    },
  };
  const id = user?.userId ?? '';
  const email = useContactChange({
    ...contactRules,
    kind: 'email',
    current: form.values.email,
    send: (address) => sendOtpStudEmailVerify({ id, email: address }),
    onVerified: (address) => edit({ email: address }),
  });
  const phone = useContactChange({
    ...contactRules,
    kind: 'phone',
    current: form.values.mobile,
    phoneCode: form.values.countryCode,
    send: (mobile) => sendOtpIndiPhoneVerify({ id, mobile }),
    onVerified: (mobile, dialCode) =>
      edit({ mobile, ...(dialCode && { countryCode: dialCode.phone_code, flag: dialCode.flag }) }),
  });

  return {
    user,
    profile,
    /** Nothing is saved while the profile is unknown: the save would empty it. */
    onRetry: failed ? reload : undefined,
    busy: form.busy ? !ageForSave.modal.isAgeModalVisible : loading,
    photo,
    form,
    edit,
    email,
    phone,
    modified,
    ageForSave: ageForSave.modal,
    ageForContact: ageForContact.modal,
    message,
    closeMessage: () => setMessage(undefined),
  };
}

export type IndividualProfileEditor = ReturnType<typeof useIndividualProfile>;
