import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { auth_service } from '@/core/session';

/** Where the header's back button of a legal text leads; `from` says what opened it. */
export async function legalBack(from?: string): Promise<NavigationAction> {
  if (from === 'Community') return CommonActions.goBack();
  // A screen that lies beneath is returned to as it was left.
  const pop = true;
  if (await auth_service.isAuthenticated()) {
    return CommonActions.navigate('HomeBase', { screen: 'Account', params: { screen: 'Profile', pop } }, { pop });
  }
  if (from === 'entryScreen') return CommonActions.navigate('entry', undefined, { pop });
  return CommonActions.navigate('Signup', { cards: false, screen: 'terms' }, { pop });
}
