import { useFocusEffect } from '@react-navigation/native';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, type UserDetails } from '@/core/session';
import { useAppDispatch } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { useForm } from '@/ui/form/useForm';
import { refusalText, requestSession } from '../requestSession';
import { firstScreen, isValidEmail, passwordError } from '../rules';

const emptyForm = { username: '', password: '' };

function errorsOf({ username, password }: typeof emptyForm) {
  const invalid = isValidEmail(username) ? '' : 'Please enter a valid email address';
  return { username: username ? invalid : 'Please enter your email ID', password: passwordError(password) };
}

export function useInstitutionLogin() {
  const dispatch = useAppDispatch();

  const form = useForm({
    quietOnceLeft: true,
    empty: emptyForm,
    errorsOf,
    send: async (credentials) => {
      const answer = await requestSession<UserDetails>(Apis.InstituteLogin, { ...credentials, deviceToken: '' });
      if (!answer.user) throw new Refusal(refusalText(answer));
      return answer;
    },
    onSent: async (answer) => {
      const user = { ...answer.user, type: 'INSTITUTE' } as const;
      await auth_service.setSessionData(user, answer.refreshToken);
      dispatch(fetchUserCustomUrlData({ type: user.type, customUrl: user.customUrl }));
      resetTo('HomeBase', firstScreen(user, 'InstitudeProfileEdit'));
    },
  });
  useFocusEffect(form.reset);

  return form;
}
