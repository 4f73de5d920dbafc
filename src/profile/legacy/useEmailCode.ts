import { useState } from 'react';
import { Keyboard } from 'react-native';
import { UserLogin } from '@/auth/legacyAccount';
import { Refusal } from '@/core/api/refusal';
import { pause } from '@/core/pause';
import { useAppDispatch } from '@/core/store';
import { useCountdown } from '@/ui/otp/useCountdown';
import { showSnackbar } from '@/ui/snackbar';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';

export type EmailCode = ReturnType<typeof useEmailCode>;

const RESEND_SECONDS = 30;

/** What the backend says of a wrong code. */
const WRONG_CODE = 'error is not defined';
const TAKEN = 'Email address already in use';

/** Checks by a one-time code that a new e-mail address is the user's own, and saves it then. */
export function useEmailCode(id: string, onTaken: () => void) {
  const dispatch = useAppDispatch();
  const [visible, setVisible] = useState(false);
  const [email, setEmail] = useState('');
  const [code, setCode] = useState('');
  const [message, setMessage] = useExpiring('', 2000);
  const { remaining, restart } = useCountdown();
  const check = useTask(setMessage, { failed: 'Your e-mail address has not been changed.' });
  const renewal = useTask(setMessage, { quietOnceLeft: true });

  const close = () => {
    check.drop();
    renewal.drop();
    setVisible(false);
  };

  async function sendCode() {
    if (!code) throw new Refusal('OTP required');
    const answer = await UserLogin.verifyEmailData({ email, id, enteredOTP: code });
    if (answer?.message === 'Email verified successfully') {
      if ((await UserLogin.postUserUpdate(id, { email }, dispatch)) !== true) throw new Refusal();
      return 'verified';
    }
    const error = answer && 'error' in answer ? answer.error : undefined;
    if (error === TAKEN) return 'taken';
    if (error !== WRONG_CODE) throw new Refusal();
    setCode('');
    throw new Refusal('Please enter a valid OTP');
  }

  return {
    visible,
    email,
    code,
    setCode,
    message,
    /** Seconds until the code can be asked for again. */
    remaining,
    verifying: check.busy,
    /** Opens the sheet for a code that has just been sent. */
    open(address: string) {
      setEmail(address);
      setCode('');
      setMessage('');
      restart(RESEND_SECONDS);
      setVisible(true);
    },
    close,
    verify: () =>
      check.run(sendCode, async (outcome) => {
        close();
        await pause(500);
        if (outcome === 'taken') return onTaken();
        Keyboard.dismiss();
        showSnackbar('OTP verified!');
      }),
    resend: () =>
      renewal.run(
        async () => {
          restart(RESEND_SECONDS);
          const sent = await UserLogin.postSendEmail({ id, email });
          if (sent !== true) throw new Refusal('The code could not be sent. Please try again.');
        },
        () => {
          Keyboard.dismiss();
          setCode('');
          setMessage('');
          showSnackbar('OTP successfully sent to your email!');
        },
      ),
  };
}
