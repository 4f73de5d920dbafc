import { StyleSheet, Text, View } from 'react-native';
import { classLabel, convertToClass } from '@/core/text/classes';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';

type ClassButtonsProps = { names: readonly string[]; chosen: readonly string[]; choose: (name: string) => void };

export const ClassButtons = ({ names, chosen, choose }: ClassButtonsProps) => (
  <View style={styles.classes}>
    {names.map((name) => {
      const isChosen = chosen.includes(name);
      return (
        <Touchable
          key={name}
          accessibilityLabel={classLabel(name)}
          aria-pressed={isChosen}
          onPress={() => choose(name)}
          style={[styles.button, isChosen && styles.chosen]}
        >
          <Text style={[styles.label, isChosen && styles.chosenLabel]}>{convertToClass(name)}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  classes: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: {
    alignItems: 'center',
    borderColor: colors.OldPink,
    borderRadius: 8,
    borderWidth: 1,
    height: 44,
    justifyContent: 'center',
    minWidth: 44,
    paddingHorizontal: 8,
  },
  chosen: { backgroundColor: colors.OldPink },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
  chosenLabel: { color: colors.primaryWhite },
});
