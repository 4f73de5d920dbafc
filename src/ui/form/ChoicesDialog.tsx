/*
 * Shows a list in an overlay in which several entries can be ticked, with a "Done" button under
 * it. Each tick goes to the owner at once through `onToggle`, and comes back as a new `selected`.
 * Closing therefore only hides the dialog: there is nothing left to confirm or to undo.
 */
import { useState } from 'react';
import { FlatList, KeyboardAvoidingView, Platform, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Notice, type NoticeProps } from '../Notice';
import { Overlay } from '../Overlay';
import { RoundedButton } from '../RoundedButton';
import { CheckboxListItem } from './CheckboxListItem';
import type { Choice } from './ChoiceField';
import { TextField } from './TextField';

type ChoicesDialogProps = {
  visible: boolean;
  /** What a screen reader calls the list. */
  title: string;
  /** Null while they are being loaded. */
  choices: readonly Choice[] | null;
  /** Why there is nothing to choose from, in place of the list. */
  notice?: NoticeProps;
  /**
   * Holds values, not labels. A value that is not among the choices has no row here.
   */
  selected: readonly string[];
  /** Without it the list is short, and has no search. */
  searchPlaceholder?: string;
  /**
   * Gets the one value that was pressed, whether it is to be added or taken away; the owner works
   * out the new selection.
   */
  onToggle: (value: string) => void;
  /**
   * Shared by "Done", the dismissal of the overlay and a press outside.
   */
  onClose: () => void;
};

/** A list to tick several entries in. */
export function ChoicesDialog({ visible, title, notice, onClose, ...list }: ChoicesDialogProps) {
  return (
    <Overlay visible={visible} label={title} onDismiss={onClose} onPressOutside={onClose}>
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={styles.place}>
        <View style={styles.card}>
          {notice ? <Notice {...notice} /> : <Choices {...list} />}
          <RoundedButton label="Done" onPress={onClose} style={styles.done} />
        </View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** Starts with an empty search at each opening. */
function Choices({
  choices,
  selected,
  searchPlaceholder,
  onToggle,
}: Pick<ChoicesDialogProps, 'choices' | 'selected' | 'searchPlaceholder' | 'onToggle'>) {
  // Lives beside the list, so it is also lost when a notice takes the list's place.
  const [search, setSearch] = useState('');
  // " Ba " becomes "ba" and finds "Bahrain". A blank search becomes an empty string, which every
  // label includes, so the whole list shows.
  const wanted = search.trim().toLowerCase();

  // Null choices give the list no data and the text "Loading ...", while an empty array or a
  // search without a match gives "Nothing found". `keyboardShouldPersistTaps` lets a press tick a
  // row while the keyboard is open, where it would otherwise only close the keyboard.
  return (
    <>
      {searchPlaceholder && (
        <TextField
          autoCorrect={false}
          enterKeyHint="search"
          placeholder={searchPlaceholder}
          value={search}
          onChangeText={setSearch}
        />
      )}
      <FlatList
        data={choices?.filter(({ label }) => label.toLowerCase().includes(wanted))}
        extraData={selected}
        keyExtractor={({ value }) => value}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        ListEmptyComponent={<Text style={styles.none}>{choices ? 'Nothing found' : 'Loading ...'}</Text>}
        renderItem={({ item: { value, label } }) => (
          <CheckboxListItem title={label} isChecked={selected.includes(value)} onToggle={() => onToggle(value)} />
        )}
      />
    </>
  );
}

/**
 * The list is as high as its rows up to 300, and scrolls beyond that.
 */
const styles = StyleSheet.create({
  place: { width: '85%' },
  card: { backgroundColor: colors.primaryWhite, borderRadius: 20, gap: 8, padding: 16 },
  list: { flexGrow: 0, maxHeight: 300 },
  done: { flexGrow: 0 },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 12, textAlign: 'center' },
});
