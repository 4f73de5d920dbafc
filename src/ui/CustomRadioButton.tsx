import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';

type CustomRadioButtonProps = {
  /** What a screen reader calls the options together. */
  label: string;
  options: readonly string[];
  /** Told the pressed option and `index`. */
  onSelect: (option: string, index: number) => void;
  /** Of the question that the options belong to. */
  index: number;
  /** Marks this option, counted from 1, whatever is pressed. */
  correctOption?: number;
};

/** The place to which a key leads from an option. */
const steps: Partial<Record<string, number>> = { ' ': 0, ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** The options of a question, one of which can be picked. */
export function CustomRadioButton({ label, options, onSelect, index, correctOption }: CustomRadioButtonProps) {
  const [pressed, setPressed] = useState<string>();
  const rows = useRef<(View | null)[]>([]);
  const isMarked = (option: string, place: number) =>
    correctOption === undefined ? option === pressed : place + 1 === correctOption;
  const reachedByTab = Math.max(0, options.findIndex(isMarked));
  const color = correctOption === undefined ? colors.OldPink : colors.dimGray;

  const press = (option: string) => {
    setPressed(option);
    onSelect(option, index);
  };

  /** In a browser, the arrow keys lead round the options and pick each. */
  const handleKey = (place: number) => (event: { key: string; preventDefault: () => void }) => {
    const step = steps[event.key];
    if (step === undefined) return;
    event.preventDefault();
    const next = (place + step + options.length) % options.length;
    rows.current[next]?.focus();
    press(options[next] ?? '');
  };

  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.options}>
      {options.map((option, place) => {
        const marked = isMarked(option, place);
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
            key={`${place} ${option}`}
            ref={(row) => {
              rows.current[place] = row;
            }}
            accessibilityRole="radio"
            accessibilityLabel={option}
            aria-checked={marked}
            tabIndex={Platform.OS === 'web' && place !== reachedByTab ? -1 : 0}
            onPress={() => press(option)}
            {...{ onKeyDown: handleKey(place) }}
            style={styles.option}
          >
            <View style={[styles.ring, { borderColor: color }]}>{marked && <View style={styles.dot} />}</View>
            <Text style={styles.label}>{option}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const RING = moderateScale(isLargeScreen ? 12 : 20);
const DOT = RING / 2;

const styles = StyleSheet.create({
  options: { gap: moderateScale(10) },
  option: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: 24,
    flexDirection: 'row',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  ring: {
    alignItems: 'center',
    borderRadius: RING / 2,
    borderWidth: 2,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  dot: { backgroundColor: colors.OldPink, borderRadius: DOT / 2, height: DOT, width: DOT },
  label: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.title },
});
