import { useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon } from './icons/AppIcon';
import type { ScrollRowProps } from './ScrollRow';
import { Touchable } from './Touchable';

const hasMouse = matchMedia('(hover: hover) and (pointer: fine)').matches;

export const ScrollRow = (props: ScrollRowProps) =>
  hasMouse ? <RowForMouse {...props} /> : <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />;

/**
 * A mouse wheel scrolls the page, so the row has a button at each edge beyond which there is more.
 * The Tab key needs none: each card that it reaches comes into view.
 */
function RowForMouse({ ref, onScroll, onLayout, onContentSizeChange, ...props }: ScrollRowProps) {
  const row = useRef<ScrollView>(null);
  const [moreBefore, setMoreBefore] = useState(false);
  const [moreAfter, setMoreAfter] = useState(false);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => row.current);

  const look = () => {
    const element = elementOf(row.current);
    if (!element) return;
    // With nothing in it that the Tab key could reach, the row itself is reached, and scrolled by the arrow keys.
    element.tabIndex = element.querySelector(':is(button, a, [role=tab]):not([inert] *)') ? -1 : 0;
    setMoreBefore(element.scrollLeft > 1);
    setMoreAfter(element.scrollLeft + element.clientWidth < element.scrollWidth - 1);
  };

  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        {...props}
        ref={row}
        onScroll={(event) => {
          onScroll?.(event);
          look();
        }}
        onLayout={(event) => {
          onLayout?.(event);
          look();
        }}
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          look();
        }}
      />
      {moreBefore && <EdgeButton side="left" onPress={() => showMore(row.current, 'left')} />}
      {moreAfter && <EdgeButton side="right" onPress={() => showMore(row.current, 'right')} />}
    </View>
  );
}

type Side = 'left' | 'right';

const EdgeButton = ({ side, onPress }: { side: Side; onPress: () => void }) => (
  <View style={[styles.edge, { [side]: 6 }]}>
    <Touchable accessibilityLabel={`Scroll ${side}`} tabIndex={-1} onPress={onPress} style={styles.disc}>
      <AppIcon name={side === 'left' ? 'Previous' : 'Next'} size={16} color={colors.OldPink} />
    </Touchable>
  </View>
);

const elementOf = (view: unknown) => (view instanceof HTMLElement ? view : undefined);

/** Brings the card into view that the edge cuts off, or that is the next beyond it. */
function showMore(view: unknown, side: Side) {
  const row = elementOf(view);
  if (!row) return;
  const edges = row.getBoundingClientRect();
  const cards = cardsIn(row, row.clientWidth).map((card) => card.getBoundingClientRect());
  const next =
    side === 'right'
      ? cards.find(({ right }) => right > edges.right + 1)
      : cards.findLast(({ left }) => left < edges.left - 1);
  if (!next) return;
  const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // To the middle, where no button lies on it.
  row.scrollBy({ behavior: still ? 'instant' : 'smooth', left: middleOf(next) - middleOf(edges) });
}

const middleOf = ({ left, width }: DOMRect) => left + width / 2;

/** What is wider than the row only holds its cards together. */
const cardsIn = (group: Element, width: number): Element[] =>
  [...group.children].flatMap((child) => (child.scrollWidth > width ? cardsIn(child, width) : child));

const styles = StyleSheet.create({
  edge: { bottom: 0, justifyContent: 'center', pointerEvents: 'box-none', position: 'absolute', top: 0 },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 18,
    boxShadow: '0 1px 6px #00000059',
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
});
