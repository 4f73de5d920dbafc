/*
 * Builds a list for a single choice on `ChoiceSheet`, handing the sheet's props through and
 * supplying the rows itself. The row whose key equals `selected` is bold and marked as current. A
 * press only reports the item; the owner closes the list through `visible`.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '../Touchable';
import { ChoiceSheet, type ChoiceSheetProps } from './ChoiceSheet';

/**
 * The omitted props are settled here: the rows and the search focus are fixed, and nothing stands
 * under the list.
 */
type ChoiceListProps<Item> = Omit<ChoiceSheetProps<Item>, 'renderItem' | 'searchFirst' | 'children'> & {
  /** Stands at the right of the label. */
  noteOf?: (item: Item) => string | undefined;
  /** The key of the chosen entry. */
  selected?: string;
  /**
   * Called for the entry that is already chosen too.
   */
  onSelect: (item: Item) => void;
};

/** A list to choose one entry from. */
export function ChoiceList<Item>({ noteOf, selected, onSelect, ...sheet }: ChoiceListProps<Item>) {
  // Read from `sheet` and not taken out of it, because `ChoiceSheet` needs them as well.
  const { labelOf, keyOf, dark } = sheet;
  // Stands after the base style, so it wins on dark; otherwise it is falsy and the style array
  // ignores it.
  const textColor = dark && { color: colors.primaryWhite };

  return (
    <ChoiceSheet
      {...sheet}
      searchFirst
      renderItem={(item) => (
        <Touchable aria-current={keyOf(item) === selected} onPress={() => onSelect(item)} style={styles.choice}>
          <Text style={[styles.label, textColor, keyOf(item) === selected && styles.selected]}>{labelOf(item)}</Text>
          {noteOf?.(item) && <Text style={[styles.note, textColor]}>{noteOf(item)}</Text>}
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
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
});
