import { useRef } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { RadioMark } from '../form/RadioMark';

type RadioRowsProps = {
  /** What a screen reader calls the options together. */
  label: string;
  options: readonly string[];
  isMarked: (place: number) => boolean;
  onPress: (place: number) => void;
  /** Of the rings. */
  color?: string;
  /** Of the mark in the chosen one. */
  dotColor?: string;
  /** Shows what is marked, and takes no press. */
  locked?: boolean;
};

/** The place to which a key leads from an option. */
const steps: Partial<Record<string, number>> = { ' ': 0, ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** The options of a question, one below the other. */
export function RadioRows({
  label,
  options,
  isMarked,
  onPress,
  color = colors.OldPink,
  dotColor = colors.OldPink,
  locked = false,
}: RadioRowsProps) {
  const rows = useRef<(View | null)[]>([]);
  const reachedByTab = Math.max(
    0,
    options.findIndex((_, place) => isMarked(place)),
  );

  /** In a browser, the arrow keys lead round the options and pick each. */
  const handleKey = (place: number) => (event: { key: string; preventDefault: () => void }) => {
    const step = steps[event.key];
    if (step === undefined || locked) return;
    event.preventDefault();
    const next = (place + step + options.length) % options.length;
    rows.current[next]?.focus();
    onPress(next);
  };

  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.options}>
      {options.map((option, place) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read alike, and none ever moves
          key={`${place} ${option}`}
          ref={(row) => {
            rows.current[place] = row;
          }}
          accessibilityRole="radio"
          accessibilityLabel={option}
          aria-checked={isMarked(place)}
          tabIndex={Platform.OS === 'web' && place !== reachedByTab ? -1 : 0}
          disabled={locked}
          onPress={() => onPress(place)}
          {...{ onKeyDown: handleKey(place) }}
          style={[styles.option, locked && styles.locked]}
        >
          <RadioMark chosen={isMarked(place)} color={color} dotColor={dotColor} diameter={RING} />
          <Text style={styles.label}>{option}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const RING = moderateScale(isLargeScreen ? 12 : 20);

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
  locked: { opacity: 0.6 },
  // Breaks a long word.
  label: { color: colors.primaryBlack, flex: 1, minWidth: 0, fontFamily: fonts.regular, fontSize: size.title },
});
