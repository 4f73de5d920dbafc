import { StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, isTablet } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { linkTo } from '@/ui/linkTo';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { DeletionNote } from './DeletionNote';

type DeletionReceivedModalProps = { visible: boolean; onClose: () => void };

/** Confirms the request, and says how it can still be taken back. */
export const DeletionReceivedModal = ({ visible, onClose }: DeletionReceivedModalProps) => (
  <Overlay visible={visible} label="success: Your profile deletion request has been received." onDismiss={onClose}>
    <DialogCard style={styles.card} buttons={<RoundedButton label="OK" onPress={onClose} />}>
      <DialogText>
        Your profile deletion request has been received. Your profile and all associated personal data will be
        permanently deleted from our database within 72 hours.
      </DialogText>
      <DialogText>
        If you wish to undo the process within this period please contact us at{' '}
        <Text {...linkTo(`mailto:${settings.SUPPORT_EMAIL}`)} style={styles.link}>
          {settings.SUPPORT_EMAIL}
        </Text>{' '}
        or call us at{' '}
        <Text {...linkTo(`tel:${settings.SUPPORT_PHONE.replaceAll(' ', '')}`)} style={styles.link}>
          {settings.SUPPORT_PHONE}
        </Text>
        .
      </DialogText>
      <DeletionNote />
      <DialogText>Thank you for being a part of Zentrovia.</DialogText>
    </DialogCard>
  </Overlay>
);

const styles = StyleSheet.create({
  card: { width: isTablet ? '70%' : '90%' },
  link: { color: colors.buttonColor, textDecorationLine: 'underline' },
});
