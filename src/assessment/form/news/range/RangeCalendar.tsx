import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { RoundAction } from '@/ui/RoundAction';
import { CalendarDay } from './CalendarDay';
import { dayText, type PickedDays, weeksOf } from './dayRange';

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

type RangeCalendarProps = { picked: PickedDays; onTap: (day: string) => void };

/** One month at a time, up to today, with the picked period marked. */
export function RangeCalendar({ picked: { startDate, endDate = startDate }, onTap }: RangeCalendarProps) {
  const [month, setMonth] = useState(() => dayjs(endDate).startOf('month'));
  const today = dayText();

  return (
    <View style={styles.calendar}>
      <View style={styles.row}>
        <RoundAction glyph="Previous" label="Month before" onPress={() => setMonth(month.subtract(1, 'month'))} />
        <Text aria-live="polite" style={styles.month}>
          {month.format('MMMM YYYY')}
        </Text>
        <RoundAction
          glyph="Next"
          label="Month after"
          disabled={month.isSame(today, 'month')}
          onPress={() => setMonth(month.add(1, 'month'))}
        />
      </View>
      <View style={styles.row}>
        {weekdays.map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {weeksOf(dayText(month.valueOf())).map((week) => (
        <View key={week.find(Boolean)} style={styles.row}>
          {week.map((day, place) => (
            <CalendarDay
              key={weekdays[place]}
              day={day}
              today={today}
              first={dayText(startDate)}
              last={dayText(endDate)}
              onPress={onTap}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { gap: 4, width: '100%' },
  row: { alignItems: 'center', flexDirection: 'row' },
  month: {
    color: colors.OldPink,
    flex: 1,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    textAlign: 'center',
  },
  weekday: {
    color: colors.primaryGrey,
    flex: 1,
    fontFamily: fonts.regular,
    fontSize: size.description,
    paddingVertical: 6,
    textAlign: 'center',
  },
});
