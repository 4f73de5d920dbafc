import { StyleSheet } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { verdictColors } from './verdictColors';

type VerdictModalProps = {
  /** Without one nothing is shown. */
  verdict: 'right' | 'wrong' | undefined;
  onClose: () => void;
};

/** Tells at once whether an answer was right. */
export function VerdictModal({ verdict, onClose }: VerdictModalProps) {
  const isRight = verdict === 'right';
  const text = isRight ? 'Correct Answer!' : 'Wrong Answer!';
  return (
    <Overlay visible={verdict !== undefined} label={text} onDismiss={onClose}>
      <DialogCard style={styles.card} buttons={<RoundedButton label="Close" onPress={onClose} />}>
        <AppIcon
          name={isRight ? 'Like_Stroke' : 'Dislike_Stroke'}
          size={moderateScale(48)}
          color={isRight ? verdictColors.right : verdictColors.wrong}
        />
        <DialogText style={styles.text}>{text}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: '70%' },
  text: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
});
