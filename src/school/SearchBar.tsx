import { StyleSheet, Text, View } from 'react-native';
import { useClassChoices } from '@/community/feed/useClassChoices';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';

/** `text` is a part of the name, or the value of a class. */
export type Search = { by: 'name' | 'studentClass'; text: string };

export const noSearch: Search = { by: 'name', text: '' };

/** A short list needs no search. */
export const isSearchable = (people: readonly unknown[] = []) => people.length >= 10;

type SearchBarProps = { search: Search; onChange: (search: Search) => void; classPlaceholder: string };

const kinds = [
  { value: 'name', label: 'Name' },
  { value: 'studentClass', label: 'Class' },
] as const;

/** Finds people of a school by name or by class. */
export function SearchBar({ search: { by, text }, onChange, classPlaceholder }: SearchBarProps) {
  const classes = useClassChoices();

  return (
    <View style={styles.bar}>
      <Text style={styles.label}>{'Search By : '}</Text>
      <View style={styles.fields}>
        <View style={styles.kind}>
          <ChoiceField
            label="Search by"
            hideLabel
            choices={kinds}
            selected={kinds.find(({ value }) => value === by) ?? null}
            onSelect={({ value }) => onChange({ by: value === 'name' ? 'name' : 'studentClass', text: '' })}
            placeholder="Select Type"
          />
        </View>
        <View style={styles.wanted}>
          {by === 'name' ? (
            <TextField
              autoCorrect={false}
              enterKeyHint="search"
              placeholder="Search for name"
              value={text}
              onChangeText={(name) => onChange({ by, text: name })}
            />
          ) : (
            <ChoiceField
              {...classes}
              label="Class"
              hideLabel
              selected={classes.choices?.find(({ value }) => value === text) ?? null}
              onSelect={({ value }) => onChange({ by, text: value })}
              placeholder={classPlaceholder}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 4 },
  label: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.description, marginLeft: 6 },
  fields: { flexDirection: 'row', gap: moderateScale(10) },
  kind: { flex: 2 },
  wanted: { flex: 3 },
});
