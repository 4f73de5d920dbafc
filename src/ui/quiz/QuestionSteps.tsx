import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { RoundedButton } from '../RoundedButton';
import { Touchable } from '../Touchable';

type QuestionStepsProps = {
  /** The place of the open question. */
  current: number;
  count: number;
  onOpen: (place: number) => void;
  /** Offered on the last question. */
  onSubmit: () => void;
  /** Of the round buttons. */
  color?: string;
};

/** The buttons under a question. */
export function QuestionSteps({ current, count, onOpen, onSubmit, color = colors.OldPink }: QuestionStepsProps) {
  const isLast = current >= count - 1;
  const openNext = () => !isLast && onOpen(current + 1);

  return (
    <View style={styles.row}>
      <Step name="Previous" color={color} disabled={current === 0} onPress={() => onOpen(current - 1)} />
      {isLast && count > 0 ? (
        <RoundedButton label="Submit" onPress={onSubmit} />
      ) : (
        <RoundedButton label="Skip" onPress={openNext} />
      )}
      <Step name="Next" color={color} disabled={isLast} onPress={openNext} />
    </View>
  );
}

type StepProps = { name: 'Previous' | 'Next'; color: string; disabled: boolean; onPress: () => void };

const Step = ({ name, color, disabled, onPress }: StepProps) => (
  <Touchable
    accessibilityLabel={name}
    disabled={disabled}
    onPress={onPress}
    style={[styles.step, { backgroundColor: disabled ? colors.ModalGrey : color }]}
  >
    <AppIcon name={name} size={moderateScale(18)} color={colors.primaryWhite} />
  </Touchable>
);

const DIAMETER = 48;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(16) },
  step: {
    alignItems: 'center',
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
});
