import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { DialogCard } from '@/ui/DialogCard';
import { RoundedButton } from '@/ui/RoundedButton';
import { type DayRange, defaultRange, type PickedDays, tapDay } from '@/ui/range/dayRange';
import { RangeCalendar } from '@/ui/range/RangeCalendar';

export type RangeCardProps = {
  /** Null offers the last two months. */
  range: DayRange | null;
  /** `changed` tells that a day was tapped, even if the range is the same. */
  onConfirm: (range: DayRange, changed: boolean) => void;
  onClose: () => void;
};

/** Starts anew, with the given range, each time it is shown. */
export function RangeCard({ range, onConfirm, onClose }: RangeCardProps) {
  const [first] = useState(() => range ?? defaultRange());
  const [picked, setPicked] = useState<PickedDays>(first);
  const { startDate, endDate = startDate } = picked;

  return (
    <DialogCard
      style={styles.card}
      buttons={
        <View style={styles.buttons}>
          <RoundedButton
            label="Cancel"
            onPress={onClose}
            color={colors.buttonColor}
            style={[styles.button, styles.cancel]}
          />
          <RoundedButton
            label="Submit"
            onPress={() => onConfirm({ startDate, endDate }, picked !== first)}
            style={styles.button}
          />
        </View>
      }
    >
      <RangeCalendar picked={picked} onTap={(day) => setPicked(tapDay(picked, day))} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: '100%', width: isTablet ? (appWindow.width * 2) / 3 : appWindow.width - moderateScale(40) },
  buttons: { flexDirection: 'row', gap: 8, justifyContent: 'flex-end', width: '100%' },
  button: { flexGrow: 0 },
  cancel: { backgroundColor: 'transparent' },
});
