import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import type { ApiEnvelope } from '@/core/api/replies';
import type { Country } from '../form/countries';
import { useForm } from '../form/useForm';
import { type OtpAnswer, useOtpExchange } from '../otp/useOtpExchange';
import { showSnackbar } from '../snackbar';
import { countryOf, type DialCode, dialCodeOf } from './countryListJson';

type Reply<Body = unknown> = Promise<ApiEnvelope<Body> | null | undefined>;

type ContactChangeRules = {
  kind: 'phone' | 'email';
  /** What the profile has now; each opening of the window starts with it. */
  current: string;
  /** The calling code that the profile has now, where a phone number is changed. */
  phoneCode?: string;
  /** Asks for a code to the new number or address: "201 CREATED" with the transaction. */
  send: (contact: string) => Reply<string>;
  resend: (transactionId: string) => Reply<string>;
  verify: (answer: OtpAnswer) => Reply;
  /** Milliseconds between the reply to `send` and the window for the code. */
  delay: number;
  /** How long a refused code is told, in milliseconds; 5000 when it is left out, and `Infinity` for good. */
  otpErrorTime?: number;
  /** A question that comes before each code, as for the reader's age. False ends the change. */
  askFirst?: () => Promise<boolean>;
  /** Takes over the verified number or address, with its country where another one was picked. */
  onVerified: (contact: string, dialCode?: DialCode) => void;
};

const missing = { phone: 'Please enter your phone number', email: 'Please enter your email' };

/**
 * The change of a phone number or an e-mail address: typed in, then verified by a one-time code.
 *
 *     const phone = useContactChange({ kind: 'phone', ... });
 *     <PhoneRow number={...} onEdit={phone.open} ... />
 *     <ContactChangeDialogs change={phone} />
 */
export function useContactChange({
  kind,
  current,
  phoneCode = '',
  send,
  resend,
  verify,
  delay,
  otpErrorTime = 5000,
  askFirst,
  onVerified,
}: ContactChangeRules) {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(false);
  const [asking, setAsking] = useState(false);
  const [sent, setSent] = useState<{ contact: string; dialCode?: DialCode }>();

  const form = useForm({
    quietOnceLeft: true,
    empty: { contact: current, country: countryOf(phoneCode), isOtherCountry: false },
    errorsOf: ({ contact }) => ({ contact: contact.trim() ? '' : missing[kind] }),
    send: async ({ contact, country, isOtherCountry }) => {
      if (askFirst) {
        setAsking(true);
        const mayGoOn = await askFirst();
        setAsking(false);
        if (!mayGoOn) return null;
      }
      const reply = await send(contact.trim());
      if (reply?.status !== '201 CREATED') throw new Refusal(reply?.message);
      // Where the profile has no code yet, the country that was shown counts.
      const dialCode = isOtherCountry || !phoneCode ? dialCodeOf(country) : undefined;
      return { contact: contact.trim(), dialCode, transactionId: reply.body };
    },
    onSent: (accepted) => {
      setOpen(false);
      if (!accepted) return;
      const { transactionId, ...contact } = accepted;
      if (!transactionId) {
        showSnackbar('The code could not be sent. Please try again.');
        return;
      }
      setSent(contact);
      setTimeout(() => {
        if (!navigation.isFocused()) return;
        // It may have been opened again meanwhile.
        setOpen(false);
        verification.start(transactionId);
      }, delay);
    },
  });

  const verification = useOtpExchange({
    verify,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted: () => sent && onVerified(sent.contact, sent.dialCode),
    resend: async (transactionId) => {
      const reply = await resend(transactionId);
      return reply?.status === '201 CREATED' ? reply.body : null;
    },
    errorMilliseconds: otpErrorTime,
  });

  return {
    kind,
    /** Whether the profile has a number or address already. */
    isNew: !current,
    /** Its window makes room for the question that comes first. */
    visible: isOpen && !asking,
    open() {
      form.reset({ contact: current, country: countryOf(phoneCode), isOtherCountry: false });
      setOpen(true);
    },
    close() {
      form.drop();
      setOpen(false);
    },
    contact: form.values.contact,
    setContact: (contact: string) => form.change({ contact }),
    country: form.values.country,
    setCountry: (country: Country) => form.change({ country, isOtherCountry: true }),
    error: form.errors.contact || form.failure,
    busy: form.busy,
    submit: form.submit,
    verification,
  };
}

export type ContactChange = ReturnType<typeof useContactChange>;
