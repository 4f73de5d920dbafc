import { Pressable, StyleSheet, Text } from 'react-native';
import { colors } from '@/core/theme';
import { fieldText } from '../form/FormField';
import { AppIcon } from '../icons/AppIcon';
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
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Country code: ${code}`}
          disabled={!onPressCode}
          onPress={onPressCode}
          style={styles.code}
        >
          <CountryFlag flag={flag} />
          <Text style={fieldText}>{code}</Text>
          {onPressCode && <AppIcon name="Down" size={10} color={colors.primaryGrey} />}
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  code: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRightColor: colors.lowGrey,
    borderRightWidth: 1,
    flexDirection: 'row',
    gap: 6,
    paddingLeft: 16,
    paddingRight: 10,
  },
});
