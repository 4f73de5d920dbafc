import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { Button, Modal, Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type DatePickerProps = {
  /** What a screen reader calls it. */
  label: string;
  /** A day is a text as "1988-05-17", the same in every time zone; an empty one is no day. */
  day: string;
  earliest?: string;
  latest?: string;
  onPick: (day: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Shows the day; a press on it opens the calendar. */
  children: ReactNode;
};

const dateOf = (day: string | undefined) => (day ? dayjs(day).toDate() : undefined);
const dayOf = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** The phone's own calendar. */
export function DatePicker({ label, day, earliest, latest, onPick, style, children }: DatePickerProps) {
  /** What the calendar shows while it is open on an iPhone, where the app has to draw a place for it. */
  const [shown, setShown] = useState<Date>();
  const bounds = { minimumDate: dateOf(earliest), maximumDate: dateOf(latest) };

  function open() {
    // A day that was set before there were bounds may lie outside them.
    const isWithin = day && (!earliest || day >= earliest) && (!latest || day <= latest);
    const value = dateOf(isWithin ? day : latest) ?? new Date();
    if (Platform.OS !== 'android') return setShown(value);
    DateTimePickerAndroid.open({ ...bounds, value, mode: 'date', onValueChange: (_, date) => onPick(dayOf(date)) });
  }

  const close = () => setShown(undefined);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityValue={{ text: day }}
        onPress={open}
        style={style}
      >
        {children}
      </Pressable>
      <Modal transparent visible={shown !== undefined} animationType="slide" onRequestClose={close}>
        <View style={styles.backdrop}>
          {shown && (
            <View style={styles.sheet}>
              <DateTimePicker
                {...bounds}
                value={shown}
                mode="date"
                display="inline"
                themeVariant="light"
                onValueChange={(_, date) => setShown(date)}
              />
              <View style={styles.buttons}>
                <Button title="Cancel" onPress={close} />
                <Button
                  title="Confirm"
                  onPress={() => {
                    close();
                    onPick(dayOf(shown));
                  }}
                />
              </View>
            </View>
          )}
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#00000080', flex: 1, justifyContent: 'flex-end' },
  sheet: {
    backgroundColor: 'white',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    padding: 20,
    paddingBottom: 40,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
});
