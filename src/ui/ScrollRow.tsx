import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export type ScrollRowProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** Cards side by side that scroll past the screen's edge. In a browser the mouse finds a button at that edge. */
export const ScrollRow = (props: ScrollRowProps) => (
  <ScrollView horizontal keyboardShouldPersistTaps="handled" showsHorizontalScrollIndicator={false} {...props} />
);
