import { describeFailure } from '@/core/api/describeFailure';
import { resetTo } from '@/core/navigation/navigationRef';
import { returnToAccount } from '@/core/session/acting';

/** Somebody who has left the faculty goes on as the account that signed in. */
export async function goBackProfile() {
  try {
    if (await returnToAccount()) setTimeout(() => resetTo('HomeBase'), 100);
  } catch (problem) {
    console.warn('The account did not come back:', describeFailure(problem));
  }
}
