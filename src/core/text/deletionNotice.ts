/** "60 minutes 0 seconds" */
function formatMilliseconds(milliseconds: number | null) {
  const seconds = Math.floor((milliseconds ?? 0) / 1000);
  return `${Math.floor(seconds / 60)} minutes ${seconds % 60} seconds`;
}

/** Why an account that is being deleted cannot do what was asked for. */
export const deletionNotice = (remainingTime: number | null) =>
  `Account Scheduled for Deletion

Your account is in the process of deactivation and will be permanently deleted in ${formatMilliseconds(remainingTime)}.

You cannot be granted access or perform this action during the deactivation period.`;
