import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

const RevealContext = createContext<(field: View) => void>(() => {});

/** Scrolls up to a field that gets a message while it is out of sight; of several, to the first. */
export function FormScroll({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const top = useRef(0);

  const reveal = useCallback((field: View) => {
    if (!content.current) return;
    field.measureLayout(content.current, (_x, y) => {
      if (y >= top.current) return;
      top.current = y;
      scroll.current?.scrollTo({ y });
    });
  }, []);

  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1 }}
      onScroll={({ nativeEvent }) => {
        top.current = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={50}
    >
      <View ref={content} style={style}>
        <RevealContext value={reveal}>{children}</RevealContext>
      </View>
    </ScrollView>
  );
}

/** For the outermost view of a field. */
export function useRevealed(error: string | undefined) {
  const field = useRef<View>(null);
  const reveal = useContext(RevealContext);
  useEffect(() => {
    if (error && field.current) reveal(field.current);
  }, [error, reveal]);
  return field;
}
