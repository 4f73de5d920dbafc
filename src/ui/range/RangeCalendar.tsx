import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { dayText } from '@/core/text/days';
import { colors, fonts, size } from '@/core/theme';
import { RoundAction } from '@/ui/RoundAction';
import { CalendarDay } from './CalendarDay';
import { type PickedDays, weeksOf } from './dayRange';

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

type RangeCalendarProps = {
  picked: PickedDays | null;
  onTap: (day: string) => void;
  /** The first day that can be picked. */
  earliest?: string;
  /** Weeks begin on Sunday (0) or on Monday (1). */
  firstWeekday?: 0 | 1;
  /** Shows the period, and takes no other. */
  locked?: boolean;
};

/** One month at a time, up to today, with the picked period marked. */
export function RangeCalendar({ picked, onTap, earliest = '', firstWeekday = 0, locked = false }: RangeCalendarProps) {
  const first = picked ? dayText(picked.startDate) : '';
  const last = picked ? dayText(picked.endDate ?? picked.startDate) : '';
  const [month, setMonth] = useState(() => dayjs(last || undefined).startOf('month'));
  const today = dayText();

  return (
    <View style={styles.calendar}>
      <View style={styles.row}>
        <RoundAction
          glyph="Previous"
          label="Month before"
          disabled={month.format('YYYY-MM-DD') <= earliest}
          onPress={() => setMonth(month.subtract(1, 'month'))}
        />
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
        {[...weekdays.slice(firstWeekday), ...weekdays.slice(0, firstWeekday)].map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {weeksOf(dayText(month.valueOf()), firstWeekday).map((week) => (
        <View key={week.find(Boolean)} style={styles.row}>
          {week.map((day, place) => (
            <CalendarDay
              key={weekdays[place]}
              day={day}
              today={today}
              disabled={locked || !day || day > today || day < earliest}
              first={first}
              last={last}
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
