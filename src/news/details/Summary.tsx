import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type SummaryProps = {
  text: string | undefined;
  /** Told where the summary begins on its card when it is too long to be seen whole, else nothing. */
  onScrollable: (top: number | undefined) => void;
};

/** An article's summary, which scrolls within the room that the card has left. */
export function Summary({ text, onScrollable }: SummaryProps) {
  const [box, setBox] = useState({ top: 0, height: 0 });
  const [length, setLength] = useState(0);
  const scrolls = box.height > 0 && length > box.height + 1;

  useEffect(() => onScrollable(scrolls ? box.top : undefined), [onScrollable, scrolls, box.top]);

  // These keys swipe the deck, but have to move a long text first.
  const keepArrows = {
    onKeyDown(event: { key: string; stopPropagation: () => void }) {
      if (scrolls && (event.key === 'ArrowUp' || event.key === 'ArrowDown')) event.stopPropagation();
    },
  };

  return (
    <ScrollView
      {...keepArrows}
      tabIndex={scrolls ? 0 : -1}
      scrollEnabled={scrolls}
      persistentScrollbar
      onLayout={({ nativeEvent: { layout } }) => setBox({ top: layout.y, height: layout.height })}
      onContentSizeChange={(_, height) => setLength(height)}
      style={[styles.box, leavesSidewaysSwipes]}
      contentContainerStyle={styles.content}
    >
      <Text style={styles.text}>{text}</Text>
    </ScrollView>
  );
}

/** To the deck; the toolkit's types lack this style of browsers. */
const leavesSidewaysSwipes: object = { touchAction: 'pan-y' };

const styles = StyleSheet.create({
  box: { flex: 1 },
  content: { paddingBottom: 16, paddingHorizontal: 20, paddingTop: 8 },
  text: {
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.title,
    lineHeight: Math.round(size.title * 1.6),
  },
});
