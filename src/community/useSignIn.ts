import { useNavigation } from '@react-navigation/native';

/** For a visitor who wants what needs an account: the way to sign in, from where back leads to the same screen. */
export function useSignIn() {
  const navigation = useNavigation();
  return () => navigation.navigate('loginType', { filter: true, header: true });
}
