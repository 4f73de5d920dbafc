import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { UserLogin } from '@/auth/legacyAccount';
import { Refusal } from '@/core/api/refusal';
import { i18n } from '@/core/i18n';
import { pause } from '@/core/pause';
import { useAppDispatch } from '@/core/store';
import type { LegacyAccount } from '@/core/store/profile';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { emailError } from '@/ui/form/formRules';
import { useForm } from '@/ui/form/useForm';
import { showSnackbar } from '@/ui/snackbar';
import { useEmailCode } from './useEmailCode';
import { usePhotoChange } from './usePhotoChange';

const TAKEN = 'This email address is already registered. Please try using a different email address!';
const TAKEN_MEANWHILE = 'This email address is already registered. Please try using a different email address.!';

type Values = { name: string; email: string; photo: string };

/** Only the first thing that is wrong. */
function errorsOf({ name, email }: Values): { name?: string; email?: string } {
  if (!name.trim()) return { name: i18n.t('usernameRequired') };
  const invalid = i18n.t('invalidEmail');
  return { email: emailError(email, { missing: invalid, invalid }) };
}

export function useEditProfile(id: string, account: LegacyAccount) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { name = '', email = '', profileImage: photo = '' } = account;

  /** A new address is checked first, on its own; name and photo can be saved after that. */
  async function send(values: Values) {
    const address = values.email.toLowerCase();
    const free = await UserLogin.checkForEmail(id, { email: address });
    if (!free) throw new Refusal();
    if (free !== true && free.message === 'Email already taken') {
      Keyboard.dismiss();
      throw new Refusal(TAKEN);
    }

    if (address !== email) {
      const sent = await UserLogin.postSendEmail({ id, email: address, type: 'emailreset' });
      if (sent !== true) throw new Refusal(sent && 'data' in sent ? sent.data?.message : undefined);
      return { codeSentTo: address };
    }
    if (values.name === name && values.photo === photo) return {};
    const changes = { name: capitalizeEachWord(values.name.trim()), email: address, profileImage: values.photo };
    if ((await UserLogin.postUserUpdate(id, changes, dispatch)) !== true) throw new Refusal();
    return { saved: true };
  }

  const form = useForm({
    empty: { name, email, photo },
    errorsOf,
    send,
    async onSent({ codeSentTo, saved }: { codeSentTo?: string; saved?: boolean }) {
      if (codeSentTo) code.open(codeSentTo);
      if (!saved) return;
      await pause(500);
      Keyboard.dismiss();
      showSnackbar('Profile updated successfully.');
      if (navigation.isFocused()) navigation.goBack();
    },
    errorTime: 2000,
  });
  const code = useEmailCode(id, () => {
    form.change({ email });
    form.setErrors({ email: TAKEN_MEANWHILE });
  });
  const photoChange = usePhotoChange((address) => form.change({ photo: address }));

  return { form, code, photoChange };
}
