import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { toggled } from '@/core/toggled';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { TextField } from '@/ui/form/TextField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';
import { Touchable } from '@/ui/Touchable';
import { type FeedFilter, filterKinds } from './filters';

export type FilterChoicesProps = {
  filter: FeedFilter;
  onConfirm: (values: readonly string[]) => void;
  onClose: () => void;
};

/** Starts with the filter in force at each opening. */
export function FilterChoices({ filter, onConfirm, onClose }: FilterChoicesProps) {
  const { title, searchPlaceholder, load } = filterKinds[filter.type];
  const { data: choices, failed, reload } = useLoad(['feed filter', filter.type], load);
  const [values, setValues] = useState(filter.values);
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();

  const toggle = (value: string) => setValues(toggled(values, value));

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {searchPlaceholder && (
        <TextField
          autoCorrect={false}
          placeholder={searchPlaceholder}
          value={search}
          // Blanks alone would find nearly everything.
          onChangeText={(text) => setSearch(text.trim() && text)}
          trailing={
            search !== '' && (
              <Touchable accessibilityLabel="Clear the search" onPress={() => setSearch('')} style={styles.clear}>
                <AppIcon name="Close_Bold" size={14} color={colors.dimGray} />
              </Touchable>
            )
          }
        />
      )}
      {failed ? (
        <View style={styles.list}>
          <Notice text="The list could not be loaded." onRetry={reload} />
        </View>
      ) : (
        <FlatList
          data={choices?.filter(({ label }) => label.toLowerCase().includes(wanted))}
          keyExtractor={({ value }) => value}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          ListEmptyComponent={<Text style={styles.none}>{choices ? 'No Options' : 'Loading ...'}</Text>}
          renderItem={({ item: { value, label } }) => (
            <CheckboxListItem title={label} isChecked={values.includes(value)} onToggle={() => toggle(value)} />
          )}
        />
      )}
      <View style={styles.buttons}>
        <RoundedButton label="Cancel" outlined onPress={onClose} />
        <RoundedButton
          label="Confirm"
          disabled={values.length === 0}
          style={values.length === 0 && styles.disabled}
          onPress={() => onConfirm(values)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  clear: { padding: 14 },
  list: { flex: 1 },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: moderateScale(16) },
  disabled: { backgroundColor: colors.silver },
});
