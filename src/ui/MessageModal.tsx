import { StyleSheet } from 'react-native';
import { isTablet } from '@/core/theme';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';
import { Overlay } from './Overlay';
import { RoundedButton } from './RoundedButton';

type MessageModalProps = {
  visible: boolean;
  message: string;
  onClose: () => void;
};

export function MessageModal({ visible, message, onClose }: MessageModalProps) {
  return (
    <Overlay visible={visible} label={message} onDismiss={onClose}>
      <DialogCard style={styles.card} buttons={<RoundedButton label="OK" onPress={onClose} />}>
        <DialogText>{message}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: isTablet ? '70%' : '90%' },
});
