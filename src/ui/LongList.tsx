import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, Suspense, use } from 'react';
import { Platform } from 'react-native';
import { keepPlace } from '@/device/keepPlace';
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
          ref={props.horizontal ? undefined : keepListPlace}
          renderScrollComponent={props.horizontal ? ScrollRow : undefined}
          {...props}
        />
      </Still>
    </Suspense>
  );
}

const keepListPlace = (list: Pick<FlashListRef<unknown>, 'getNativeScrollRef'> | null) =>
  keepPlace(list?.getNativeScrollRef());

const never = new Promise<never>(() => {});

function Still({ active, children }: { active: boolean; children: ReactNode }) {
  if (active) use(never);
  return children;
}
