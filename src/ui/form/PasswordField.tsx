import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors, isTablet } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { TextField, type TextFieldProps } from './TextField';

type PasswordFieldProps = Omit<TextFieldProps, 'trailing' | 'secureTextEntry'> & {
  /** Tells password managers which one to offer. */
  autoComplete: 'current-password' | 'new-password';
};

/** Hides what is typed until the eye is pressed, and again when the screen is left. */
export function PasswordField(field: PasswordFieldProps) {
  const [shown, setShown] = useState(false);
  useFocusEffect(useCallback(() => () => setShown(false), []));

  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      {...field}
      secureTextEntry={!shown}
      trailing={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={shown ? 'Hide password' : 'Show password'}
          onPress={() => setShown(!shown)}
          style={styles.eye}
        >
          <AppIcon name={shown ? 'Hide' : 'View'} size={isTablet ? 35 : 20} color={colors.primaryGrey} />
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  eye: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 14 },
});
