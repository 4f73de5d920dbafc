import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { TextField } from '@/ui/form/TextField';
import { Touchable } from '@/ui/Touchable';
import { matchOptions } from './matchOptions';
import type { TopicOption } from './useTopicsForm';

type DropdownProps = {
  text: string;
  onChangeText: (text: string) => void;
  options: readonly TopicOption[];
  onSelect: (option: TopicOption) => void;
  onCreate: (name: string) => void;
  /** One is being created. */
  busy: boolean;
};

/** Seven options fit, and the row that creates one; more are scrolled. */
export const PANEL_HEIGHT = moderateScale(290);

/** Finds a topic while its name is typed, and offers to create one that is not there. */
export function Dropdown({ text, onChangeText, options, onSelect, onCreate, busy }: DropdownProps) {
  const { shown, isNew } = matchOptions(options, text);
  const create = () => {
    if (isNew && !busy) onCreate(text);
  };
  /** A half-typed name among others must not become a topic. */
  const pressOnlyRow = () => {
    const [first, second] = shown;
    if (!first) create();
    else if (!second && !isNew) onSelect(first);
  };

  return (
    <View style={styles.picker}>
      <TextField
        autoFocus
        placeholder="Select Topic"
        autoCorrect={false}
        value={text}
        onChangeText={(typed) => onChangeText(typed.trimStart())}
        // Enter is not for the form around it.
        onSubmitEditing={pressOnlyRow}
      />
      <View style={[styles.panel, shown.length > 7 && styles.scrolled]}>
        <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled>
          {shown.map((option) => (
            <Touchable key={option.value} onPress={() => onSelect(option)} style={styles.option}>
              <Text style={styles.label}>{option.label}</Text>
            </Touchable>
          ))}
          {isNew ? (
            <Touchable aria-busy={busy} onPress={create} style={[styles.option, shown.length > 0 && styles.setOff]}>
              <Text style={[styles.label, styles.create]}>{`Create "${text}"`}</Text>
            </Touchable>
          ) : (
            shown.length === 0 && <Text style={[styles.option, styles.label]}>{'No Data '}</Text>
          )}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { zIndex: 1 },
  panel: {
    backgroundColor: colors.primaryWhite,
    borderColor: colors.lowGrey,
    borderRadius: 12,
    borderWidth: 1,
    boxShadow: '0 4px 10px #00000026',
    left: 0,
    maxHeight: PANEL_HEIGHT,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    top: '100%',
  },
  scrolled: { height: moderateScale(250) },
  option: { paddingHorizontal: 16, paddingVertical: 6 },
  setOff: { borderTopColor: colors.lowGrey, borderTopWidth: 1 },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  create: { color: colors.OldPink },
});
