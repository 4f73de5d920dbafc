import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { DialogText } from '@/ui/DialogText';
import { CheckBox } from '@/ui/form/CheckBox';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { RadioChoice } from '@/ui/form/RadioChoice';
import { useExpiring } from '@/ui/useExpiring';

type AgeConfirmModalProps = {
  isAgeModalVisible: boolean;
  /** "Cancel". */
  toggleAgeModal: () => void;
  /** The answer allows to go on. */
  ageConfirmContinue: () => void;
};

const ABOVE = 'Above 18 years';
const BELOW = 'Below 18 years';
const CONSENT =
  "Please provide us with your parent/lawful guardian’s email address and contact for verification. It is clarified that in this case, your email address and contact shall be uploaded/amended only after we have received verification from your parent/lawful guardian's email address.";

/** Keeps its answer, so that a second opening needs none. */
export function AgeConfirmModal({ isAgeModalVisible, toggleAgeModal, ageConfirmContinue }: AgeConfirmModalProps) {
  const [answer, setAnswer] = useState('');
  const [consent, setConsent] = useState(false);
  const [error, setError] = useExpiring('', 2000);

  function submit() {
    if (!answer) return setError('Please select one option');
    if (answer === BELOW && !consent) return setError('Please confirm');
    ageConfirmContinue();
  }

  return (
    <FormDialog
      visible={isAgeModalVisible}
      title="Confirm Your Age"
      hideTitle
      submitLabel="Continue"
      onSubmit={submit}
      onCancel={toggleAgeModal}
      inRow
    >
      <DialogText style={styles.title}>
        Confirm Your Age <Text style={styles.star}>*</Text>
      </DialogText>
      <View accessibilityRole="radiogroup" style={styles.answers}>
        {[ABOVE, BELOW].map((label) => (
          <RadioChoice key={label} label={label} chosen={answer === label} onChoose={() => setAnswer(label)} />
        ))}
      </View>
      {answer === BELOW && (
        <CheckBox checked={consent} onChange={setConsent} label={CONSENT} color={colors.StudentCircle}>
          <Pressable accessible={false} tabIndex={-1} onPress={() => setConsent(!consent)} style={styles.consent}>
            <Text style={styles.text}>{CONSENT}</Text>
          </Pressable>
        </CheckBox>
      )}
      <FormError>{error}</FormError>
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  star: { color: colors.deleteBtn },
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  consent: { flex: 1 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
