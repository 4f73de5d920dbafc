import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { type ReactNode, useState } from 'react';
import { Button, Modal, Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type PickerButtonProps = {
  /** What a screen reader calls it. */
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shows what is chosen; a press on it opens the picker. */
  children: ReactNode;
};

type PhonePickerProps = PickerButtonProps & {
  mode: 'date' | 'time';
  /** What is chosen, for a screen reader. */
  chosen: string;
  /** Where the picker stands when it opens. */
  start: () => Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onPick: (date: Date) => void;
};

/** The phone's own calendar or clock. */
export function PhonePicker({
  label,
  disabled,
  style,
  children,
  mode,
  chosen,
  start,
  onPick,
  ...bounds
}: PhonePickerProps) {
  /** What it shows while it is open on an iPhone, where the app has to draw a place for it. */
  const [shown, setShown] = useState<Date>();

  function open() {
    if (Platform.OS !== 'android') return setShown(start());
    DateTimePickerAndroid.open({ ...bounds, value: start(), mode, onValueChange: (_, date) => onPick(date) });
  }

  const close = () => setShown(undefined);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityValue={{ text: chosen }}
        disabled={disabled}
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
                mode={mode}
                display={mode === 'date' ? 'inline' : 'spinner'}
                themeVariant="light"
                onValueChange={(_, date) => setShown(date)}
              />
              <View style={styles.buttons}>
                <Button title="Cancel" onPress={close} />
                <Button
                  title="Confirm"
                  onPress={() => {
                    close();
                    onPick(shown);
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
