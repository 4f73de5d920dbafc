import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Apis } from '@/core/api/endpoints';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { auth_service, type UserDetails } from '@/core/session';
import { useAppDispatch } from '@/core/store';
import { fetchUserCustomUrlData } from '@/core/store/profile';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { refusalText, requestSession } from '../requestSession';
import { firstScreen, isValidEmail, passwordError } from '../rules';

type FormErrors = { email: string; password: string };

function formErrorsOf(username: string, password: string): FormErrors {
  const invalid = isValidEmail(username) ? '' : 'Please enter a valid email address';
  return { email: username ? invalid : 'Please enter your email ID', password: passwordError(password) };
}

export function useInstitutionLogin() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [formErrors, setFormErrors] = useExpiring<FormErrors>({ email: '', password: '' });
  const [loginError, setLoginError] = useExpiring('');
  const { busy, run } = useTask(() => setLoginError(SOMETHING_WENT_WRONG));

  useFocusEffect(
    useCallback(() => {
      setUsername('');
      setPassword('');
      setFormErrors({ email: '', password: '' });
    }, [setFormErrors]),
  );

  const signIn = () => {
    const problems = formErrorsOf(username, password);
    setFormErrors(problems);
    if (!problems.email && !problems.password) run(requestSignIn);
  };

  const requestSignIn = async () => {
    const answer = await requestSession<UserDetails>(Apis.InstituteLogin, { username, password, deviceToken: '' });
    // Left meanwhile, by "Cancel" say: a late reply signs nobody in.
    if (!navigation.isFocused()) return;
    if (!answer.user) return setLoginError(refusalText(answer));

    const user = { ...answer.user, type: 'INSTITUTE' } as const;
    await auth_service.setSessionData(user, answer.refreshToken);
    dispatch(fetchUserCustomUrlData({ type: user.type, customUrl: user.customUrl }));
    navigation.navigate('HomeBase', firstScreen(user, 'InstitudeProfileEdit'), { pop: true });
  };

  return { username, setUsername, password, setPassword, formErrors, loginError, busy, signIn };
}
