import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { useRevealed } from './FormScroll';
import { VerifiedMark } from './VerifiedMark';

export type FormFieldProps = {
  /** Stands above the field. */
  label?: string;
  /** Marks the label with a red star. */
  required?: boolean;
  /** Puts a green tick beside the label. */
  verified?: boolean;
  /** Stands under the field; none when empty. */
  error?: string;
};

/** What every field of a form has around it. */
export function FormField({ label, required, verified, error, children }: FormFieldProps & { children?: ReactNode }) {
  const field = useRevealed(error);

  return (
    <View ref={field} style={styles.field}>
      {label && (
        <View style={styles.labelRow}>
          <Text style={styles.label}>
            {label}
            {required && <Text style={styles.star}> *</Text>}
          </Text>
          {verified && <VerifiedMark />}
        </View>
      )}
      {children}
      <ErrorText>{error}</ErrorText>
    </View>
  );
}

/** Why a form as a whole could not be sent. Stands above its button. */
export function FormError({ children }: { children?: string }) {
  const place = useRevealed(children);

  if (!children) return null;
  return (
    <View ref={place}>
      <ErrorText>{children}</ErrorText>
    </View>
  );
}

function ErrorText({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <Text role="alert" style={styles.error}>
      {children}
    </Text>
  );
}

/** The pill-shaped box of a field. */
export const fieldBox = {
  backgroundColor: colors.primaryWhite,
  borderColor: colors.OldPink,
  borderRadius: moderateScale(30),
  borderWidth: 1,
  minHeight: moderateScale(isLargeScreen ? 30 : 44),
} as const;

/** Over that, where the field takes no input. */
export const lockedBox = { backgroundColor: colors.inputOffGray, borderColor: colors.lowGrey } as const;

export const fieldText = { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title } as const;

const styles = StyleSheet.create({
  field: { gap: 4, width: '100%' },
  labelRow: { alignItems: 'center', flexDirection: 'row', gap: 6, marginLeft: 6 },
  label: { color: colors.OldPink, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.title },
  star: { color: colors.deleteBtn },
  error: { color: colors.deleteBtn, fontFamily: fonts.regular, fontSize: size.description, marginLeft: 6 },
});
