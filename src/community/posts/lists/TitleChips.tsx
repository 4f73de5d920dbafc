import { useRef } from 'react';
import { type ScrollView, StyleSheet, Text } from 'react-native';
import type { PostListTitle } from '@/core/navigation/routes';
import { colors, fonts, size } from '@/core/theme';
import { ScrollRow } from '@/ui/ScrollRow';
import { Touchable } from '@/ui/Touchable';

type TitleChipsProps = {
  titles: PostListTitle[];
  selected: PostListTitle;
  disabled: boolean;
  onSelect: (title: PostListTitle) => void;
};

/** Chooses one of the lists. */
export function TitleChips({ titles, selected, disabled, onSelect }: TitleChipsProps) {
  const row = useRef<ScrollView>(null);
  const places = useRef<Partial<Record<PostListTitle, number>>>({});
  const show = (title: PostListTitle, animated: boolean) =>
    row.current?.scrollTo({ x: (places.current[title] ?? 0) - LEAD, animated });

  return (
    <ScrollRow ref={row} role="tablist" style={styles.row} contentContainerStyle={styles.chips}>
      {titles.map((title) => (
        <Touchable
          key={title}
          role="tab"
          aria-selected={title === selected}
          disabled={disabled}
          // The list that the screen opens with may be the last.
          onLayout={({ nativeEvent }) => {
            places.current[title] = nativeEvent.layout.x;
            if (title === selected) show(title, false);
          }}
          onPress={() => {
            show(title, true);
            onSelect(title);
          }}
          style={[styles.chip, title === selected && styles.filled]}
        >
          <Text style={[styles.label, title === selected && styles.filledLabel]}>{title}</Text>
        </Touchable>
      ))}
    </ScrollRow>
  );
}

const MARGIN = 12;
/** What stays free before the chosen one: a browser's scroll button lies there. */
const LEAD = 48;

const styles = StyleSheet.create({
  row: { backgroundColor: colors.primaryWhite, flexGrow: 0 },
  chips: { gap: 10, padding: MARGIN },
  chip: {
    borderColor: colors.OldPink,
    borderRadius: 20,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 38,
    paddingHorizontal: 14,
  },
  filled: { backgroundColor: colors.OldPink },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
  filledLabel: { color: colors.primaryWhite },
});
