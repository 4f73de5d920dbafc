import { StyleSheet } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { DialogCard } from '../DialogCard';
import { DialogText } from '../DialogText';
import { Overlay } from '../Overlay';
import { RoundedButton } from '../RoundedButton';
import { closeAlert, useCurrentAlert } from './showAlert';

/** Stands once in the app and draws what `showAlert` is given. */
export function AlertHost() {
  const alert = useCurrentAlert();
  if (!alert) return null;
  const { title, message, buttons } = alert;

  return (
    <Overlay
      visible
      label={title || message}
      // With a choice to make, leaving makes none.
      onDismiss={() => closeAlert(buttons.length === 1 ? buttons[0] : undefined)}
    >
      <DialogCard
        style={styles.card}
        buttons={buttons.map((button) => (
          <RoundedButton key={button.text} label={button.text} onPress={() => closeAlert(button)} />
        ))}
      >
        {title !== '' && <DialogText style={styles.title}>{title}</DialogText>}
        <DialogText>{message}</DialogText>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: '70%' },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
});
