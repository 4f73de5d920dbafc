import { StyleSheet } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';
import { Overlay } from './Overlay';
import { RoundedButton } from './RoundedButton';

type PopupProps = {
  visible: boolean;
  /** "Update" and the back key. */
  onClose: () => void;
  /** "Later". */
  onClosePop: () => void;
};

const TITLE = 'Get more with the new update';
const TEXT = 'This new update has advanced features for a better experience';

/** Offers a newer version of the app. */
export function Popup({ visible, onClose, onClosePop }: PopupProps) {
  return (
    <Overlay visible={visible} label={TITLE} onDismiss={onClose} animation="slide" backdrop="#343434CC">
      <DialogCard
        buttons={
          <>
            <RoundedButton label="Later" onPress={onClosePop} color={colors.primaryBlack} style={styles.later} />
            <RoundedButton label="Update" onPress={onClose} style={styles.update} />
          </>
        }
      >
        <DialogText style={styles.title}>{TITLE}</DialogText>
        <DialogText style={styles.text}>{TEXT}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  text: { color: colors.primaryBlack, fontSize: size.mediumText },
  later: { backgroundColor: colors.borderColor },
  update: { backgroundColor: colors.secondaryBlue },
});
