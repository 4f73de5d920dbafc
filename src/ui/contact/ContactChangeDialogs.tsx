import { OtpModal } from '../otp/OtpModal';
import { EmailInputModal } from './EmailInputModal';
import { PhoneNumberInputModal } from './PhoneNumberInputModal';
import type { ContactChange } from './useContactChange';

/** The two windows of a change: for the new number or address, and for the code that was sent there. */
export function ContactChangeDialogs({ change }: { change: ContactChange }) {
  const isEmail = change.kind === 'email';
  return (
    <>
      {isEmail ? <EmailInputModal change={change} /> : <PhoneNumberInputModal change={change} />}
      <OtpModal exchange={change.verification} sentTo={isEmail ? 'email' : undefined} />
    </>
  );
}
