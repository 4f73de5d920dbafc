import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { useOverflow } from '@/ui/useOverflow';

type SummaryProps = {
  text: string | undefined;
  /** A finger has come down on a text too long to be seen whole. */
  onScrollTouched: () => void;
};

/** An article's summary, which scrolls within the room that the card has left. */
export function Summary({ text, onScrollTouched }: SummaryProps) {
  const { scrolls, props } = useOverflow();

  // These keys swipe the deck, but have to move a long text first.
  const keepArrows = {
    onKeyDown(event: { key: string; stopPropagation: () => void }) {
      if (scrolls && (event.key === 'ArrowUp' || event.key === 'ArrowDown')) event.stopPropagation();
    },
  };

  return (
    // A scroll view answers this question itself and would not pass it on.
    <View
      onStartShouldSetResponderCapture={() => {
        if (scrolls) onScrollTouched();
        return false;
      }}
      style={styles.box}
    >
      <ScrollView
        {...keepArrows}
        scrollEnabled={scrolls}
        persistentScrollbar
        {...props}
        style={leavesSidewaysSwipes}
        contentContainerStyle={styles.content}
      >
        <Text style={styles.text}>{text}</Text>
      </ScrollView>
    </View>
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
