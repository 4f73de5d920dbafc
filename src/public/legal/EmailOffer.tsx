import { useCallback, useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { AppIcon } from '@/ui/icons/AppIcon';
import { MessageModal } from '@/ui/MessageModal';
import { mailPolicy, readOffer } from './policyCopy';

const DELIVERED = 'Privacy Policy email delivered successfully.';
const NOT_SENT = 'The Privacy Policy email could not be sent. Please try again.';

/** Mails the user a copy of the privacy policy; shows only while the backend offers one. */
export function EmailOffer() {
  const [offered, setOffered] = useState(false);
  const [step, setStep] = useState<'idle' | 'asking' | 'sending'>('idle');
  const [result, setResult] = useState('');

  const checkOffer = useCallback(() => readOffer().then((answer) => answer !== undefined && setOffered(answer)), []);
  useEffect(() => {
    checkOffer();
  }, [checkOffer]);

  const close = () => setStep('idle');

  const send = async () => {
    setStep('sending');
    const delivered = await mailPolicy();
    setStep('idle');
    setResult(delivered ? DELIVERED : NOT_SENT);
    if (delivered) checkOffer();
  };

  return (
    <>
      {offered && (
        <Pressable
          accessibilityRole="button"
          disabled={step === 'sending'}
          hitSlop={moderateScale(10)}
          onPress={() => setStep('asking')}
          style={[styles.offer, step === 'sending' && styles.sending]}
        >
          <AppIcon name="Send-Message_stroke" size={size.header} color={colors.Highlight} />
          <Text style={styles.label}>Email this Content</Text>
        </Pressable>
      )}
      <ConfirmationModal
        visible={step === 'asking'}
        message="Do you want to email yourself a copy of the Privacy Policy?"
        noText="Yes, Send Email"
        onCancel={send}
        yesText="Cancel"
        onConfirm={close}
        onDismiss={close}
        forPrivacy
      />
      <MessageModal visible={result !== ''} message={result} onClose={() => setResult('')} />
    </>
  );
}

const styles = StyleSheet.create({
  offer: { alignItems: 'center', alignSelf: 'flex-end', flexDirection: 'row', gap: moderateScale(10) },
  sending: { opacity: 0.5 },
  label: {
    color: colors.Highlight,
    fontFamily: fonts.regular,
    fontSize: size.buttonText,
    textDecorationLine: 'underline',
    textDecorationStyle: 'dotted',
  },
});
