import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePageTitle } from '@/core/navigation/usePageTitle';
import { colors, fonts, isLargeScreen, moderateScale, size, verticalScale } from '@/core/theme';
import { Logo } from '../Logo';
import { RoundButton } from '../RoundButton';
import { ScreenWithPadding } from '../ScreenWithPadding';
import { FormScroll } from './FormScroll';
import { SubmitContext } from './submit';

type FormScreenProps = {
  /** Without it there is no back button. */
  onBack?: () => void;
  title: string;
  subtitle?: string;
  /** Draws the small sign in place of the full logo. */
  smallLogo?: boolean;
  /** For a screen of a few controls. */
  centered?: boolean;
  /** Enter in a field. */
  onSubmit?: () => void;
  children: ReactNode;
};

/** A screen that is one form under the logo; a press beside its fields closes the keyboard. */
export function FormScreen({
  onBack,
  title,
  subtitle,
  smallLogo = false,
  centered = false,
  onSubmit,
  children,
}: FormScreenProps) {
  usePageTitle(title);
  return (
    <ScreenWithPadding>
      <View style={styles.screen}>
        <View style={styles.back}>{onBack && <RoundButton glyph="Previous" label="Back" onPress={onBack} />}</View>
        <FormScroll style={[styles.content, centered && styles.centered]}>
          <Logo small={smallLogo} style={smallLogo ? styles.mark : styles.logo} />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
          {/* A browser's password manager looks for the form. */}
          <View role="form" aria-label={title} style={styles.form}>
            <SubmitContext value={onSubmit}>{children}</SubmitContext>
          </View>
        </FormScroll>
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  back: { minHeight: 56, padding: 10 },
  content: { alignItems: 'center', flexGrow: 1, paddingBottom: 24, paddingHorizontal: 24 },
  // A little above the middle.
  centered: { justifyContent: 'center', paddingBottom: '35%' },
  logo: { height: verticalScale(isLargeScreen ? 120 : 100), width: moderateScale(isLargeScreen ? 150 : 200) },
  mark: { height: verticalScale(50), width: moderateScale(50) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.logoText, textAlign: 'center' },
  subtitle: { color: colors.OldPink, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  form: { gap: 14, marginTop: 20, maxWidth: moderateScale(isLargeScreen ? 200 : 300), width: '100%' },
});
