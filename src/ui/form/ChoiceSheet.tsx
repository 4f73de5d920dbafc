import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Notice, type NoticeProps } from '../Notice';
import { Overlay } from '../Overlay';
import { TextField } from './TextField';

export type ChoiceSheetProps<Item> = {
  visible: boolean;
  /** What a screen reader calls the list. */
  title: string;
  /** Null while they are being loaded. */
  items: readonly Item[] | null;
  /** Why there is nothing to choose from, in place of the list. */
  notice?: NoticeProps;
  labelOf: (item: Item) => string;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Without it the list is short, and has no search. */
  searchPlaceholder?: string;
  /** The search has the focus at once, and the list keeps its height while it is narrowed. */
  searchFirst?: boolean;
  /** The back key, and a press beside the list. */
  onClose: () => void;
  /** White on dark blue. */
  dark?: boolean;
  /** Stands under the list. */
  children?: ReactNode;
};

/** What every list of choices has in common. */
export function ChoiceSheet<Item>({
  visible,
  title,
  notice,
  onClose,
  children,
  dark = false,
  ...list
}: ChoiceSheetProps<Item>) {
  return (
    <Overlay visible={visible} label={title} onDismiss={onClose} onPressOutside={onClose}>
      <View style={[styles.card, dark && styles.dark]}>
        {notice ? <Notice {...notice} /> : <FoundItems {...list} dark={dark} />}
        {children}
      </View>
    </Overlay>
  );
}

/** Starts with an empty search at each opening. */
function FoundItems<Item>({
  items,
  labelOf,
  keyOf,
  renderItem,
  searchPlaceholder,
  searchFirst = false,
  dark,
}: Omit<ChoiceSheetProps<Item>, 'visible' | 'title' | 'notice' | 'onClose' | 'children'>) {
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();

  return (
    <>
      {searchPlaceholder && (
        <TextField
          autoFocus={searchFirst}
          autoCorrect={false}
          enterKeyHint="search"
          placeholder={searchPlaceholder}
          value={search}
          onChangeText={setSearch}
        />
      )}
      <FlatList
        data={items?.filter((item) => labelOf(item).toLowerCase().includes(wanted))}
        keyExtractor={keyOf}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, searchPlaceholder && searchFirst ? styles.steady : styles.short]}
        ListEmptyComponent={
          <Text style={[styles.none, dark && styles.onDark]}>{items ? 'Nothing found' : 'Loading ...'}</Text>
        }
        renderItem={({ item }) => renderItem(item)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: 8,
    maxHeight: '100%',
    padding: 16,
    width: '85%',
  },
  dark: { backgroundColor: colors.darkBlue },
  list: { flexGrow: 0 },
  steady: { height: 300 },
  short: { maxHeight: 300 },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 12, textAlign: 'center' },
  onDark: { color: colors.primaryWhite },
});
