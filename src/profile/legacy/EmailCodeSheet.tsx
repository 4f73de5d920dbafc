import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { FormError } from '@/ui/form/FormField';
import { SubmitContext } from '@/ui/form/submit';
import { CodeBoxes } from '@/ui/otp/CodeBoxes';
import { RoundedButton } from '@/ui/RoundedButton';
import { Touchable } from '@/ui/Touchable';
import type { EmailCode } from './useEmailCode';

const TITLE = 'Enter OTP For Email Verification';

/** Asks for the code that went to a new e-mail address. */
export const EmailCodeSheet = ({ exchange }: { exchange: EmailCode }) => (
  <BottomSheet visible={exchange.visible} title={TITLE} height={350} onClose={exchange.close} ignoresOutside>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>
        An OTP was successfully send to your mail: <Text style={styles.address}>{exchange.email}</Text>
      </Text>
      <SubmitContext value={exchange.verify}>
        <CodeBoxes autoFocus code={exchange.code} onChange={exchange.setCode} />
      </SubmitContext>
      {exchange.remaining > 0 ? (
        <Text style={styles.text}>Resend OTP in: {exchange.remaining} sec</Text>
      ) : (
        <Touchable hitSlop={12} onPress={exchange.resend}>
          <Text style={[styles.text, styles.link]}>Resend OTP</Text>
        </Touchable>
      )}
      <FormError>{exchange.message}</FormError>
      <RoundedButton label="Verify" onPress={exchange.verify} busy={exchange.verifying} style={styles.button} />
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 14, paddingBottom: 20, paddingHorizontal: moderateScale(20) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  address: { fontFamily: fonts.bold, textDecorationLine: 'underline' },
  link: { color: colors.OldPink, fontFamily: fonts.semibold, textDecorationLine: 'underline' },
  button: { alignSelf: 'stretch', flexGrow: 0 },
});
