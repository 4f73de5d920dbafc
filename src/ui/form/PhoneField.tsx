import { useState } from 'react';
import { Text } from 'react-native';
import { ChoiceList } from './ChoiceList';
import { CountryButton } from './CountryButton';
import { type Country, countries, flagOf } from './countries';
import { fieldText } from './FormField';
import { readNumber } from './phoneNumber';
import { TextField, type TextFieldProps } from './TextField';

type PhoneFieldProps = Omit<TextFieldProps, 'leading' | 'maxLength'> & {
  country: Country;
  /** Without it the country is fixed. */
  onChangeCountry?: (country: Country) => void;
};

/** A phone number without its calling code, and the country it belongs to. A pasted one may bring its code along. */
export function PhoneField({ country, onChangeCountry, onChangeText, ...field }: PhoneFieldProps) {
  const [choosing, setChoosing] = useState(false);

  function enter(text: string) {
    const entered = readNumber(text, country, onChangeCountry !== undefined);
    if (entered.country !== country) onChangeCountry?.(entered.country);
    onChangeText?.(entered.mobile);
  }

  return (
    <>
      <TextField
        autoComplete="tel-national"
        inputMode="tel"
        {...field}
        onChangeText={enter}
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
