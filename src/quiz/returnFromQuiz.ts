import { describeFailure } from '@/core/api/describeFailure';
import { resetTo } from '@/core/navigation/navigationRef';
import type { RootRoutes } from '@/core/navigation/routes';
import { returnToAccount } from '@/core/session/acting';
import { showSnackbar } from '@/ui/snackbar';

/** Gives the device back to the account that let a student play, and then shows the tabs anew. */
export async function returnFromQuiz(delay: number, place?: RootRoutes['HomeBase']) {
  try {
    if (await returnToAccount()) setTimeout(() => resetTo('HomeBase', place), delay);
  } catch (problem) {
    console.warn('Own account not restored:', describeFailure(problem));
    showSnackbar('You are still using the student’s profile. Switch back under Account.', { isFailure: true });
  }
}
