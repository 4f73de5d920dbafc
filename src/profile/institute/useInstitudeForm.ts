import { useEffect, useRef, useState } from 'react';
import { otpVerify, passwordChangeOtpResendInstitute } from '@/auth/api';
import { refusalOf } from '@/core/api/refusal';
import { isSame } from '@/core/isSame';
import { completeOwnProfile } from '@/core/session/keepOwnRecord';
import type { DialCode } from '@/ui/contact/countryListJson';
import { useContactChange } from '@/ui/contact/useContactChange';
import { useProfilePhoto } from '@/ui/files/useProfilePhoto';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { sendOtpInsPhoneVerify, updateUserProfile } from '../api';
import {
  type InstituteProfile,
  type InstituteValues,
  instituteErrors,
  instituteRequest,
  instituteValues,
} from './rules';

export type InstitudeFormState = ReturnType<typeof useInstitudeForm>;

/** What a school changes of its profile. `id` is its own, and that of its uploads and codes. */
export function useInstitudeForm(profile: InstituteProfile, id: string, reload: () => Promise<unknown>) {
  /** A profile that is loaded again must not take away what has been changed here. */
  const touched = useRef(false);
  const [modified, setModified] = useState(false);
  const [answer, setAnswer] = useState<{ type: 'success' | 'error'; message: string }>();

  const touch = () => {
    touched.current = true;
    setModified(true);
  };
  const photo = useProfilePhoto({ userId: id, onChange: touch });

  const form = useForm({
    empty: instituteValues(profile),
    errorsOf: instituteErrors,
    send: async (values) => {
      const reply = await updateUserProfile(instituteRequest(values, id, photo.photo?.id));
      if (reply?.status !== '202 ACCEPTED') throw refusalOf(reply);
      await completeOwnProfile();
      // The rest of the app goes by the loaded profile.
      await reload();
      return reply.message ?? '';
    },
    onSent: (message) => {
      touched.current = false;
      setModified(false);
      setAnswer({ type: 'success', message });
    },
    onFailure: (message) => setAnswer({ type: 'error', message }),
  });
  const { change } = form;
  const { setPhoto } = photo;

  useEffect(() => {
    if (touched.current) return;
    change(instituteValues(profile));
    setPhoto(profile.attachment);
  }, [profile, change, setPhoto]);

  useUnsavedWork(modified && (photo.isChanged || !isSame(instituteValues(profile), form.values)));

  const edit = (part: Partial<InstituteValues>) => {
    change(part);
    touch();
  };

  const phone = useContactChange({
    kind: 'phone',
    current: form.values.mobile,
    phoneCode: form.values.countryCode,
    send: (mobile) => sendOtpInsPhoneVerify({ id, mobile }),
    resend: passwordChangeOtpResendInstitute,
    verify: otpVerify,
    delay: 500,
    onVerified: (mobile, dialCode) =>
      edit({ mobile, ...(dialCode && { countryCode: dialCode.phone_code, flag: dialCode.flag }) }),
  });

  return {
    form,
    photo,
    phone,
    modified,
    edit,
    /** Another country's number has to be entered and verified; until then there is nothing to save. */
    chooseDialCode({ phone_code, flag }: DialCode) {
      change({ countryCode: phone_code, flag, mobile: '' });
      touched.current = true;
    },
    answer,
    closeAnswer: () => setAnswer(undefined),
  };
}
