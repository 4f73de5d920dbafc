import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef } from 'react';
import { Platform, ScrollView, type StyleProp, TextInput, View, type ViewStyle } from 'react-native';

const RevealContext = createContext<(field: View) => void>(() => {});

type FormScrollProps = {
  /** Of the content. */
  style: StyleProp<ViewStyle>;
  /** Takes no more room than its content needs. */
  fitContent?: boolean;
  children: ReactNode;
};

/** A browser scrolls to it by itself. */
const focusedField = () => (Platform.OS === 'web' ? null : TextInput.State.currentlyFocusedInput());

/**
 * Scrolls to a field that the keyboard would hide, and to what appears or gets a message while it is out of sight; of
 * several, to the first.
 */
export function FormScroll({ style, fitContent = false, children }: FormScrollProps) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const top = useRef(0);
  const height = useRef(0);
  const revealing = useRef(false);
  /** Asked for it before there was a size to scroll in, as in a dialog that opens. */
  const waiting = useRef<Pick<View, 'measureLayout'>>(null);

  const reveal = useCallback((field: Pick<View, 'measureLayout'>) => {
    if (!content.current || revealing.current) return;
    if (height.current === 0) {
      waiting.current ??= field;
      return;
    }
    revealing.current = true;
    // Fields that get a message at the same time ask right after the first one.
    queueMicrotask(() => {
      revealing.current = false;
    });
    field.measureLayout(content.current, (_x, y, _width, fieldHeight) => {
      const lowest = y + fieldHeight - height.current;
      if (y < top.current) scroll.current?.scrollTo({ y });
      // Of what is higher than the screen, the beginning.
      else if (lowest > top.current) scroll.current?.scrollTo({ y: Math.min(y, lowest) });
    });
  }, []);

  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      style={fitContent && { flexGrow: 0 }}
      contentContainerStyle={{ flexGrow: 1 }}
      onLayout={({ nativeEvent }) => {
        const isSmaller = nativeEvent.layout.height < height.current;
        height.current = nativeEvent.layout.height;
        const field = isSmaller ? focusedField() : waiting.current;
        waiting.current = null;
        if (field && height.current > 0) reveal(field);
      }}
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

/** For the outermost view of what comes into sight, with each new reason: a message, or that it is new. */
export function useRevealed(reason: string | undefined) {
  const field = useRef<View>(null);
  const reveal = useContext(RevealContext);
  useEffect(() => {
    if (reason && field.current) reveal(field.current);
  }, [reason, reveal]);
  return field;
}

/** For what appears while a form is open. */
export const Revealed = ({ children }: { children: ReactNode }) => (
  <View ref={useRevealed('new')} style={{ width: '100%' }}>
    {children}
  </View>
);
