import { StyleSheet, View } from 'react-native';
import { isTablet } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

type RequestFailedModalProps = {
  /** Empty: not shown. */
  message: string;
  onClose: () => void;
};

export function RequestFailedModal({ message, onClose }: RequestFailedModalProps) {
  return (
    <Overlay visible={message !== ''} label={message} onDismiss={onClose} animation="slide">
      <DialogCard
        style={styles.card}
        buttons={
          <View style={styles.buttons}>
            <RoundedButton label="Close" onPress={onClose} />
            <ContactSupport />
          </View>
        }
      >
        <DialogText>{message}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: isTablet ? '60%' : '80%' },
  buttons: { gap: 14, width: '100%' },
});
