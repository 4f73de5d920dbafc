import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { CheckBox } from '@/ui/form/CheckBox';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

type PrivacyPolicyModalProps = {
  visible: boolean;
  onAccept: () => void;
  /** A text that it links to is opened. */
  onClose: () => void;
};

const TITLE = 'Privacy Policy Update';

/** Stays until its terms are accepted, or opened to be read. */
export function PrivacyPolicyModal({ visible, onAccept, onClose }: PrivacyPolicyModalProps) {
  const navigation = useNavigation();
  const [accepted, setAccepted] = useState(false);

  const read = (page: 'Terms' | 'Privacy') => {
    onClose();
    navigation.navigate(page, { from: 'Community' });
  };

  return (
    <Overlay visible={visible} label={TITLE} animation="slide">
      <DialogCard buttons={<RoundedButton label="Accept & Continue" disabled={!accepted} onPress={onAccept} />}>
        <DialogText accessibilityRole="header" style={styles.title}>
          {TITLE}
        </DialogText>
        <DialogText>To continue, please review and accept our updated Terms and Privacy Policy.</DialogText>
        <CheckBox checked={accepted} onChange={setAccepted} label="I accept the Terms & Conditions and Privacy Policy">
          <Text style={styles.terms}>
            I accept the{' '}
            <Text accessibilityRole="button" onPress={() => read('Terms')} style={styles.link}>
              Terms & Conditions
            </Text>{' '}
            and{' '}
            <Text accessibilityRole="button" onPress={() => read('Privacy')} style={styles.link}>
              Privacy Policy
            </Text>
          </Text>
        </CheckBox>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  terms: { color: colors.dimGray, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.title },
  link: { color: colors.OldPink, fontFamily: fonts.medium, textDecorationLine: 'underline' },
});
