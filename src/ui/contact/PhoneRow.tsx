import { Text } from 'react-native';
import { CountryButton } from '../form/CountryButton';
import { fieldText } from '../form/FormField';
import { ContactField } from './ContactField';
import { CountryFlag } from './CountryFlag';

type PhoneRowProps = {
  number: string;
  placeholder?: string;
  /** The address of the flag; a neutral one is shown for none. */
  flag: string | undefined;
  /** Shown beside the flag; India's when empty. */
  phoneCode: string;
  error?: string;
  /** The flag and the code; without it they are fixed. */
  onPressCode?: () => void;
  /** The pencil; without it the number is locked. */
  onEdit?: () => void;
};

/** The phone number of a profile, with the country it belongs to. */
export function PhoneRow({ flag, phoneCode, onPressCode, number, ...field }: PhoneRowProps) {
  const code = `+${phoneCode || '91'}`;
  return (
    <ContactField
      {...field}
      label="Phone Number"
      required
      value={number}
      leading={
        <CountryButton label={`Country code: ${code}`} onPress={onPressCode}>
          <CountryFlag flag={flag} />
          <Text style={fieldText}>{code}</Text>
        </CountryButton>
      }
    />
  );
}
