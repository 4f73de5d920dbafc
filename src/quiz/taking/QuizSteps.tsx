import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundedButton } from '@/ui/RoundedButton';
import { Touchable } from '@/ui/Touchable';

type QuizStepsProps = {
  /** The place of the open question. */
  current: number;
  count: number;
  onOpen: (place: number) => void;
  onSubmit: () => void;
};

/** The buttons under a question. */
export function QuizSteps({ current, count, onOpen, onSubmit }: QuizStepsProps) {
  const isLast = current >= count - 1;
  const openNext = () => !isLast && onOpen(current + 1);

  return (
    <View style={styles.row}>
      <Step name="Previous" disabled={current === 0} onPress={() => onOpen(current - 1)} />
      {isLast && count > 0 ? (
        <RoundedButton label="Submit" onPress={onSubmit} />
      ) : (
        <RoundedButton label="Skip" onPress={openNext} />
      )}
      <Step name="Next" disabled={isLast} onPress={openNext} />
    </View>
  );
}

type StepProps = { name: 'Previous' | 'Next'; disabled: boolean; onPress: () => void };

const Step = ({ name, disabled, onPress }: StepProps) => (
  <Touchable
    accessibilityLabel={name}
    // Only said to be disabled: a browser would take the focus from it.
    aria-disabled={disabled}
    onPress={disabled ? undefined : onPress}
    style={[styles.step, disabled && styles.disabled]}
  >
    <AppIcon name={name} size={moderateScale(18)} color={colors.primaryWhite} />
  </Touchable>
);

const DIAMETER = 48;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(16) },
  step: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  disabled: { backgroundColor: colors.ModalGrey },
});
