import { StyleSheet } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

type DigitalSafetyModalProps = {
  visible: boolean;
  onProceed: () => void;
  /** Puts it off until the next start. */
  onDismiss: () => void;
};

const TITLE = 'Digital Safety Advisory';
const MESSAGE = [
  'The internet is a great place to learn and connect, but it’s important to stay safe.',
  '🛡️ Never share personal details like your full name, address, or phone number.',
  '💬 Be cautious about who you interact online.',
  '❓ If something feels uncomfortable or confusing, always speak to a trusted adult.',
  'Your safety comes first.',
].join('\n\n');

export const DigitalSafetyModal = ({ visible, onProceed, onDismiss }: DigitalSafetyModalProps) => (
  <Overlay visible={visible} label={TITLE} onDismiss={onDismiss}>
    <DialogCard buttons={<RoundedButton label="Ok" onPress={onProceed} />}>
      <DialogText accessibilityRole="header" style={styles.title}>
        {TITLE}
      </DialogText>
      <DialogText>{MESSAGE}</DialogText>
    </DialogCard>
  </Overlay>
);

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
});
