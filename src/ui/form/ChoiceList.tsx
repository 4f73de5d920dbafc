import { useState } from 'react';
import { FlatList, KeyboardAvoidingView, Platform, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Notice, type NoticeProps } from '../Notice';
import { Overlay } from '../Overlay';
import { Touchable } from '../Touchable';
import { TextField } from './TextField';

type ChoiceListProps<Item> = {
  visible: boolean;
  /** What a screen reader calls the list. */
  title: string;
  /** Null while they are being loaded. */
  items: readonly Item[] | null;
  /** Why there is nothing to choose from, in place of the list. */
  notice?: NoticeProps;
  labelOf: (item: Item) => string;
  /** Stands at the right of the label. */
  noteOf?: (item: Item) => string | undefined;
  keyOf: (item: Item) => string;
  /** The key of the chosen entry. */
  selected?: string;
  /** Without it the list is short, and has no search. */
  searchPlaceholder?: string;
  onSelect: (item: Item) => void;
  /** The back key, and a press beside the list. */
  onClose: () => void;
  /** White on dark blue. */
  dark?: boolean;
};

/** A searchable list to choose one entry from. */
export function ChoiceList<Item>({ visible, title, notice, onClose, dark = false, ...list }: ChoiceListProps<Item>) {
  return (
    <Overlay visible={visible} label={title} onDismiss={onClose} onPressOutside={onClose}>
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={styles.place}>
        <View style={[styles.card, dark && styles.dark]}>
          {notice ? <Notice {...notice} /> : <Choices {...list} dark={dark} />}
        </View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** Starts with an empty search at each opening. */
function Choices<Item>({
  items,
  labelOf,
  noteOf,
  keyOf,
  selected,
  searchPlaceholder,
  onSelect,
  dark,
}: Omit<ChoiceListProps<Item>, 'visible' | 'title' | 'notice' | 'onClose'>) {
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  const found = items?.filter((item) => labelOf(item).toLowerCase().includes(wanted));
  const textColor = dark && { color: colors.primaryWhite };

  return (
    <>
      {searchPlaceholder && (
        <TextField
          autoFocus
          autoCorrect={false}
          enterKeyHint="search"
          placeholder={searchPlaceholder}
          value={search}
          onChangeText={setSearch}
        />
      )}
      <FlatList
        data={found}
        keyExtractor={keyOf}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, searchPlaceholder ? styles.steady : styles.short]}
        ListEmptyComponent={<Text style={[styles.none, textColor]}>{items ? 'Nothing found' : 'Loading ...'}</Text>}
        renderItem={({ item }) => (
          <Touchable aria-current={keyOf(item) === selected} onPress={() => onSelect(item)} style={styles.choice}>
            <Text style={[styles.label, textColor, keyOf(item) === selected && styles.selected]}>{labelOf(item)}</Text>
            {noteOf?.(item) && <Text style={[styles.note, textColor]}>{noteOf(item)}</Text>}
          </Touchable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  place: { width: '85%' },
  card: { backgroundColor: colors.primaryWhite, borderRadius: 20, gap: 8, padding: 16 },
  dark: { backgroundColor: colors.darkBlue },
  list: { flexGrow: 0 },
  // Does not jump while the search narrows it.
  steady: { height: 300 },
  short: { maxHeight: 300 },
  choice: {
    alignItems: 'center',
    borderBottomColor: colors.opTransparentBlack,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 10,
    padding: 12,
  },
  note: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  label: { flex: 1, color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  selected: { fontFamily: fonts.bold },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 12, textAlign: 'center' },
});
