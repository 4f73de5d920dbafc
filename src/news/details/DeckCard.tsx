import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/core/theme';
import { Card, type CardProps } from './Card';
import { SwipeLabel } from './SwipeLabel';
import { type Direction, FAR, useSwipe } from './useSwipe';

type DeckCardProps = Omit<CardProps, 'onScrollable' | 'actions'> & {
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
export function DeckCard({ onTop, onSwiped, onPulledDown, ...card }: DeckCardProps) {
  const { header } = card.article;
  const view = useRef<View>(null);
  const [summaryTop, setSummaryTop] = useState<number>();
  const { x, y, flyOff, gesture } = useSwipe({ until: summaryTop, onSwiped, onPulledDown });

  useEffect(() => {
    if (!onTop) return;
    if (Platform.OS === 'web') view.current?.focus();
    else if (header) AccessibilityInfo.announceForAccessibility(header);
  }, [onTop, header]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] }));
  const liked = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(x.value / FAR.x, -y.value / FAR.y, 0)) }));
  const disliked = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(-x.value / FAR.x, 0)) }));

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
    <GestureDetector gesture={gesture}>
      <Animated.View aria-hidden={!onTop} style={[StyleSheet.absoluteFill, place]}>
        <View ref={view} role="group" aria-label={header} {...keyboard} style={styles.card}>
          <View {...beneath} style={styles.card}>
            <Card
              {...card}
              onScrollable={setSummaryTop}
              actions={{
                accessibilityActions: swipes,
                onAccessibilityAction: ({ nativeEvent }) => flyOff(nativeEvent.actionName as Direction),
              }}
            />
          </View>
        </View>
        <Animated.View style={[styles.label, liked]}>
          <SwipeLabel likes />
        </Animated.View>
        <Animated.View style={[styles.label, disliked]}>
          <SwipeLabel likes={false} />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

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
