import { describeFailure } from '@/core/api/describeFailure';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, type UserDetails } from '@/core/session';
import { refreshProfile, rememberActor, returnToAccount } from '@/core/session/acting';
import { showAlert } from '@/ui/alert';
import { checkAdminStatus } from './api';
import { isSwitchedOff } from './switch/rules';

/** Somebody who no longer acts for a school is told, and goes on as the account that signed in. */
export async function endRole() {
  try {
    if (!(await returnToAccount())) return;
    resetTo('HomeBase');
    showAlert('', 'Your role at this school has ended. You are back in your own account.');
  } catch (problem) {
    console.warn('The account did not come back:', describeFailure(problem));
  }
}

async function hasEnded(user: UserDetails) {
  const { type, adminId, instituteId } = user;
  if (adminId) {
    const reply = await checkAdminStatus({ instituteId, userId: adminId });
    const status = reply?.status === '200 OK' ? reply.body?.status : undefined;
    return Boolean(status && status !== 'ENABLE');
  }
  if (type !== 'FACULTY') return false;
  const profile = await refreshProfile(user);
  return profile !== null && isSwitchedOff(profile);
}

let checking = false;

/** Asks whether an administrator or a teacher may still act for the school, and ends the role where that is over. */
export async function checkRole() {
  if (checking) return;
  checking = true;
  try {
    const isStillActing = rememberActor();
    const user = await auth_service.getUserDetails();
    if (user && (await hasEnded(user)) && isStillActing()) await endRole();
  } finally {
    checking = false;
  }
}
