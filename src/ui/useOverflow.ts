import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Whether a scroll view holds more than it shows; the Tab key stops at it only then. `props` go to the scroll view. */
export function useOverflow() {
  const [height, setHeight] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = height > 0 && length > height + 1;

  const props = {
    tabIndex: scrolls ? 0 : -1,
    onLayout: ({ nativeEvent: { layout } }) => setHeight(layout.height),
    onContentSizeChange: (_, contentHeight) => setLength(contentHeight),
  } satisfies ScrollViewProps;
  return { scrolls, props };
}
