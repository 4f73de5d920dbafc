import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { Touchable } from '@/ui/Touchable';
import { weekdays } from './values';

type DayButtonsProps = {
  /** Upper-case names. */
  days: readonly string[];
  error?: string;
  onPress: (day: string) => void;
};

/** The days that a newsletter is issued on. */
export const DayButtons = ({ days, error, onPress }: DayButtonsProps) => (
  <FormField error={error}>
    <View role="group" aria-label="Days" style={styles.days}>
      {weekdays.map((label) => {
        const chosen = days.includes(label.toUpperCase());
        return (
          <Touchable
            key={label}
            aria-pressed={chosen}
            accessibilityState={{ selected: chosen }}
            onPress={() => onPress(label.toUpperCase())}
            style={[styles.day, chosen && styles.chosen]}
          >
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </FormField>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: '2%', rowGap: 8 },
  day: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderColor: colors.lowGrey,
    borderRadius: 10,
    borderWidth: 1.5,
    justifyContent: 'center',
    minHeight: 40,
    // Three to a row.
    width: '32%',
  },
  chosen: { backgroundColor: '#E6EFF7', borderColor: colors.OldPink },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
