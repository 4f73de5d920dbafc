import { StyleSheet, View } from 'react-native';
import { colors, isLargeScreen, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundedButton } from '@/ui/RoundedButton';
import { Touchable } from '@/ui/Touchable';

type ReadingControlsProps = {
  /** Missing at the first article. */
  onPrevious?: () => void;
  /** Missing at the last one. */
  onNext?: () => void;
  onViewStatus: () => void;
};

export function ReadingControls({ onPrevious, onNext, onViewStatus }: ReadingControlsProps) {
  return (
    <View style={styles.row}>
      <StepButton name="Previous" onPress={onPrevious} />
      <RoundedButton label="View Reading Status" onPress={onViewStatus} />
      <StepButton name="Next" onPress={onNext} />
    </View>
  );
}

type StepButtonProps = { name: 'Previous' | 'Next'; onPress?: () => void };

function StepButton({ name, onPress }: StepButtonProps) {
  return (
    <Touchable accessibilityLabel={`${name} article`} disabled={!onPress} onPress={onPress} style={styles.step}>
      <AppIcon
        name={name}
        size={moderateScale(isLargeScreen ? 14 : 20)}
        color={onPress ? colors.OldPink : colors.silver}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 12,
    padding: moderateScale(10),
  },
  step: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
});
