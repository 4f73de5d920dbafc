import { type ReactNode, type Ref, useContext, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { FormField, type FormFieldProps, fieldBox, fieldText, lockedBox } from './FormField';
import { SubmitContext } from './submit';
import { useOwnChange } from './useOwnChange';

export type TextFieldProps = FormFieldProps &
  Omit<TextInputProps, 'style' | 'value'> & {
    value: string;
    ref?: Ref<TextInput>;
    /** Controls at the ends of the box. */
    leading?: ReactNode;
    trailing?: ReactNode;
  };

export function TextField({
  label,
  required,
  verified,
  error,
  leading,
  trailing,
  onBlur,
  value,
  onChangeText,
  ...input
}: TextFieldProps) {
  const [text, changeText] = useOwnChange(value, onChangeText);
  const [focused, setFocused] = useState(false);
  const submit = useContext(SubmitContext);
  // For a browser's screen readers; the toolkit's types lack them.
  const state = { 'aria-invalid': Boolean(error), 'aria-required': required };

  return (
    <FormField label={label} required={required} verified={verified} error={error}>
      <View
        style={[
          styles.box,
          input.multiline && styles.multiline,
          focused && styles.focused,
          input.readOnly && lockedBox,
        ]}
      >
        {leading}
        <TextInput
          accessibilityLabel={label ?? input.placeholder}
          placeholderTextColor={colors.primaryGrey}
          // A phone puts its keyboard away; in a browser the field would only lose the focus.
          blurOnSubmit={Platform.OS === 'web' ? false : undefined}
          onFocus={() => setFocused(true)}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          onSubmitEditing={submit}
          {...state}
          {...input}
          value={text}
          onChangeText={changeText}
          style={[styles.input, input.multiline && styles.multilineInput]}
        />
        {trailing}
      </View>
    </FormField>
  );
}

/** An e-mail address, or a phone number in its place, without the blanks that keyboards add. */
export function EmailField({ onChangeText, ...field }: TextFieldProps) {
  return (
    <TextField
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      inputMode="email"
      onChangeText={(text) => onChangeText?.(text.trim())}
      {...field}
    />
  );
}

const styles = StyleSheet.create({
  box: { ...fieldBox, alignItems: 'center', flexDirection: 'row', overflow: 'hidden' },
  multiline: { height: moderateScale(isTablet ? 50 : 100) },
  // The second edge lies inside, so that nothing moves.
  focused: { boxShadow: `inset 0 0 0 1px ${colors.OldPink}` },
  input: {
    ...fieldText,
    alignSelf: 'stretch',
    flex: 1,
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  multilineInput: { paddingTop: 12, textAlignVertical: 'top' },
});
