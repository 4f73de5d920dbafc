import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { Card, type CardProps } from './Card';
import { SwipeLabel } from './SwipeLabel';
import { type Direction, FAR, useSwipe } from './useSwipe';

type DraggableCardProps = Omit<CardProps, 'onScrollTouched' | 'actions'> & {
  /** Only the top card can be moved and used. */
  onTop: boolean;
  onSwiped: (direction: Direction) => void;
  onPulledDown: (down: boolean) => void;
};

const arrowKeys = new Map<string, Direction>([
  ['ArrowRight', 'right'],
  ['ArrowUp', 'up'],
  ['ArrowLeft', 'left'],
  ['ArrowDown', 'down'],
]);

const swipes = [
  { name: 'right', label: 'Like' },
  { name: 'left', label: 'Dislike' },
  { name: 'down', label: 'Previous article' },
];

/** A card of the deck that can be swiped by finger, mouse, arrow keys and screen reader. */
export function DraggableCard({ onTop, onSwiped, onPulledDown, ...card }: DraggableCardProps) {
  const { header } = card.article;
  const view = useRef<View>(null);
  const { place, flyOff, panHandlers, letScroll } = useSwipe({ onSwiped, onPulledDown });

  // Not again when its screen is returned to: the focus is then given back to what had it.
  useEffect(() => {
    if (onTop && Platform.OS === 'web') view.current?.focus();
  }, [onTop]);

  const inUse = useIsFocused() && onTop;
  useEffect(() => {
    if (inUse && header && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(header);
  }, [inUse, header]);

  /** From 0 to 1 on the way to where the card leaves. */
  const approach = (offset: Animated.Value, end: number) =>
    offset.interpolate({
      inputRange: end > 0 ? [0, end] : [end, 0],
      outputRange: end > 0 ? [0, 1] : [1, 0],
      extrapolate: 'clamp',
    });
  const liked = Animated.add(approach(place.x, FAR.x), approach(place.y, -FAR.y));
  const disliked = approach(place.x, -FAR.x);

  const keyboard = {
    tabIndex: onTop ? (0 as const) : (-1 as const),
    'aria-keyshortcuts': [...arrowKeys.keys()].join(' '),
    onKeyDown(event: { key: string; preventDefault: () => void }) {
      const direction = arrowKeys.get(event.key);
      if (!direction) return;
      event.preventDefault();
      flyOff(direction);
    },
  };
  // The toolkit's types lack this property of browsers.
  const beneath = { inert: !onTop };

  return (
    <Animated.View
      {...panHandlers}
      aria-hidden={!onTop}
      style={[StyleSheet.absoluteFill, ownsTouches, { transform: place.getTranslateTransform() }]}
    >
      <View ref={view} role="group" aria-label={header} {...keyboard} style={styles.card}>
        <View {...beneath} style={styles.card}>
          <Card
            {...card}
            onScrollTouched={letScroll}
            actions={{
              accessibilityActions: swipes,
              onAccessibilityAction: ({ nativeEvent }) => flyOff(nativeEvent.actionName as Direction),
            }}
          />
        </View>
      </View>
      <Animated.View style={[styles.label, { opacity: liked }]}>
        <SwipeLabel likes />
      </Animated.View>
      <Animated.View style={[styles.label, { opacity: disliked }]}>
        <SwipeLabel likes={false} />
      </Animated.View>
    </Animated.View>
  );
}

/** A browser would scroll the page or mark its text; the toolkit's types lack these styles. */
const ownsTouches: object = { touchAction: 'none', userSelect: 'none' };

const styles = StyleSheet.create({
  card: { backgroundColor: colors.primaryWhite, flex: 1 },
  // The article fades behind it.
  label: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#FFFFFFCC',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
