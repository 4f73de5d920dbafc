import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

type CalendarDayProps = {
  /** Without one, it is an empty place in the grid. */
  day: string | undefined;
  today: string;
  disabled: boolean;
  /** The ends of the marked period. */
  first: string;
  last: string;
  onPress: (day: string) => void;
};

export function CalendarDay({ day, today, disabled, first, last, onPress }: CalendarDayProps) {
  if (!day) return <View style={styles.day} />;
  const marked = day >= first && day <= last;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={dayjs(day).format('D MMMM YYYY') + (marked ? ', selected' : '')}
      aria-current={day === today ? 'date' : undefined}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={({ pressed }) => [
        styles.day,
        marked && styles.marked,
        day === first && styles.first,
        day === last && styles.last,
        pressed && styles.pressed,
      ]}
    >
      <Text
        style={[
          styles.figure,
          disabled && styles.disabled,
          day === today && styles.today,
          marked && styles.markedFigure,
        ]}
      >
        {dayjs(day).date()}
      </Text>
    </Pressable>
  );
}

const ROUNDING = moderateScale(19);

const styles = StyleSheet.create({
  day: { alignItems: 'center', flex: 1, height: moderateScale(38), justifyContent: 'center' },
  marked: { backgroundColor: colors.buttonColor },
  first: { borderBottomLeftRadius: ROUNDING, borderTopLeftRadius: ROUNDING },
  last: { borderBottomRightRadius: ROUNDING, borderTopRightRadius: ROUNDING },
  pressed: { opacity: 0.7 },
  figure: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  disabled: { color: colors.silver },
  today: { color: colors.Highlight, fontFamily: fonts.bold },
  markedFigure: { color: colors.primaryWhite },
});
