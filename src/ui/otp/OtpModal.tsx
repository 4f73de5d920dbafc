import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormDialog } from '../form/FormDialog';
import { FormError } from '../form/FormField';
import { CodeBoxes } from './CodeBoxes';
import { CODE_LENGTH, minutesAndSeconds } from './rules';
import type { OtpExchange } from './useOtpExchange';

type OtpModalProps = {
  exchange: OtpExchange;
  /** Where the code was sent. */
  sentTo?: 'email' | 'phone no / email';
};

/** Asks for a one-time code. The exchange does the rest. */
export function OtpModal({ exchange, sentTo = 'phone no / email' }: OtpModalProps) {
  const { otp, remaining, resending, verifying } = exchange;

  return (
    <FormDialog
      visible={exchange.visible}
      title={`Enter OTP sent to your ${sentTo}`}
      submitLabel="Continue"
      onSubmit={exchange.verify}
      busy={verifying}
      disabled={otp.length < CODE_LENGTH}
      onCancel={exchange.close}
      onDismiss={exchange.close}
    >
      <CodeBoxes autoFocus code={otp} onChange={exchange.setOtp} />
      <FormError>{exchange.error}</FormError>
      {remaining > 0 ? (
        <Text style={styles.text}>OTP will expire in {minutesAndSeconds(remaining)}</Text>
      ) : (
        <View style={styles.resend}>
          <Text style={styles.text}>Didn't receive OTP?</Text>
          {resending ? (
            <ActivityIndicator size="small" color={colors.OldPink} />
          ) : (
            <Pressable accessibilityRole="button" hitSlop={8} onPress={exchange.resend}>
              <Text style={[styles.text, styles.link]}>Resend OTP</Text>
            </Pressable>
          )}
        </View>
      )}
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  resend: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  link: { color: colors.OldPink, fontFamily: fonts.semibold, textDecorationLine: 'underline' },
});
