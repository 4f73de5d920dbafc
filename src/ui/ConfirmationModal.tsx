import { StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';
import { Overlay } from './Overlay';
import { RoundedButton } from './RoundedButton';

type ConfirmationModalProps = {
  visible: boolean;
  message: string;
  /** The left button. */
  noText: string;
  onCancel: () => void;
  /** The right button. */
  yesText: string;
  onConfirm: () => void;
  /** The back key. Needed where the left button is the one that acts. */
  onDismiss?: () => void;
  /** Draws the right button outlined. */
  forPrivacy?: boolean;
};

export function ConfirmationModal({
  visible,
  message,
  noText,
  onCancel,
  yesText,
  onConfirm,
  onDismiss = onCancel,
  forPrivacy = false,
}: ConfirmationModalProps) {
  return (
    <Overlay visible={visible} label={message} onDismiss={onDismiss}>
      <DialogCard
        style={isTablet && styles.tabletCard}
        buttons={
          <>
            <RoundedButton label={noText} onPress={onCancel} />
            <RoundedButton
              label={yesText}
              onPress={onConfirm}
              outlined={forPrivacy}
              style={yesText === 'START LATER' && styles.startLater}
            />
          </>
        }
      >
        {/* A browser gives the focus to what comes first: a key that is still held must not press a button that acts. */}
        <View tabIndex={onDismiss === onCancel ? undefined : -1} style={styles.message}>
          <DialogText>{message}</DialogText>
        </View>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  message: { maxWidth: '100%', outlineStyle: 'solid', outlineWidth: 0 },
  tabletCard: { width: moderateScale(230) },
  startLater: { backgroundColor: colors.Highlight },
});
