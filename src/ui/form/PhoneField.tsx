import { useState } from 'react';
import { Text } from 'react-native';
import { ChoiceList } from './ChoiceList';
import { CountryButton } from './CountryButton';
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
          <CountryButton
            label={`Country: ${country.name}, ${flagOf(country)} +${country.callingCode}`}
            onPress={onChangeCountry && (() => setChoosing(true))}
          >
            <Text style={fieldText}>
              {flagOf(country)} +{country.callingCode}
            </Text>
          </CountryButton>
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
