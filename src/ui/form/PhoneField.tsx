import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { ChoiceList } from './ChoiceList';
import { type Country, countries, flagOf, INDIA } from './countries';
import { fieldText } from './FormField';
import { TextField, type TextFieldProps } from './TextField';

type PhoneFieldProps = Omit<TextFieldProps, 'leading'> & {
  country: Country;
  /** Without it the country is fixed. */
  onChangeCountry?: (country: Country) => void;
};

/** A phone number without its calling code, and the country it belongs to. */
export function PhoneField({ country, onChangeCountry, ...field }: PhoneFieldProps) {
  const [choosing, setChoosing] = useState(false);

  return (
    <>
      <TextField
        autoComplete="tel-national"
        inputMode="tel"
        maxLength={country.callingCode === INDIA.callingCode ? 10 : 16}
        {...field}
        leading={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Country: ${country.name}, ${flagOf(country)} +${country.callingCode}`}
            disabled={!onChangeCountry}
            onPress={() => setChoosing(true)}
            style={styles.country}
          >
            <Text style={fieldText}>
              {flagOf(country)} +{country.callingCode}
            </Text>
            {onChangeCountry && <AppIcon name="Down" size={10} color={colors.primaryGrey} />}
          </Pressable>
        }
      />
      <ChoiceList
        dark
        visible={choosing}
        title="Country"
        items={countries}
        labelOf={(item) => `${flagOf(item)} ${item.name} +${item.callingCode}`}
        keyOf={(item) => item.code}
        selected={country.code}
        searchPlaceholder="Search your country"
        onSelect={(choice) => {
          setChoosing(false);
          onChangeCountry?.(choice);
        }}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  country: {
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
