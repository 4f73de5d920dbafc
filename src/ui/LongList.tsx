import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactNode, Suspense, use } from 'react';
import { Platform } from 'react-native';
import { ListCell } from './ListCell';
import { ScrollRow } from './ScrollRow';

/**
 * Draws only what is near the screen, and stands still while another screen covers it: a browser gives it no size then,
 * and it would draw every card and lose its place.
 */
export function LongList<Item>(props: FlashListProps<Item>) {
  const isFocused = useIsFocused();
  return (
    <Suspense>
      <Still active={Platform.OS === 'web' && !isFocused}>
        <FlashList
          CellRendererComponent={ListCell}
          renderScrollComponent={props.horizontal ? ScrollRow : undefined}
          {...props}
        />
      </Still>
    </Suspense>
  );
}

const never = new Promise<never>(() => {});

function Still({ active, children }: { active: boolean; children: ReactNode }) {
  if (active) use(never);
  return children;
}
