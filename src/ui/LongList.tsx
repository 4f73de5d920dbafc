import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { createContext, type ReactNode, type Ref, type RefObject, Suspense, use, useRef, useState } from 'react';
import { Platform, type View, type ViewProps } from 'react-native';
import { moderateScale } from '@/core/theme';
import { keepPlace } from '@/device/keepPlace';
import { ListCell } from './ListCell';
import { ScrollRow } from './ScrollRow';

/** What is new comes into view for who is at the top; it does not push away what somebody reads further down. */
const showNewest = { disabled: true };
const keepReading = { disabled: false };
/** About as high as what may stand above the entries. */
const HEADER = moderateScale(200);

/**
 * Draws only what is near the screen, and stands still while another screen covers it: a browser gives it no size then,
 * and it would draw every card and lose its place.
 */
export function LongList<Item>(props: FlashListProps<Item>) {
  const isFocused = useIsFocused();
  const length = useRef(0);
  length.current = props.data?.length ?? 0;
  const [atTop, setAtTop] = useState(true);
  return (
    <Suspense>
      <Still active={Platform.OS === 'web' && !isFocused}>
        <ListLength value={length}>
          <FlashList
            CellRendererComponent={MeasuredCell}
            keyboardShouldPersistTaps="handled"
            ref={props.horizontal ? undefined : keepListPlace}
            renderScrollComponent={props.horizontal ? ScrollRow : undefined}
            maintainVisibleContentPosition={atTop ? showNewest : keepReading}
            onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
              // Covered by another screen, a browser's list seems to be at its top.
              if (layoutMeasurement.height > 0) setAtTop(contentOffset.y < HEADER);
            }}
            {...props}
          />
        </ListLength>
      </Still>
    </Suspense>
  );
}

const ListLength = createContext<RefObject<number>>({ current: 0 });

type CellProps = ViewProps & { ref?: Ref<View>; index: number };

/** A cell is measured some time after it was drawn: the list fails on the size of one that it no longer has. */
function MeasuredCell({ onLayout, ...props }: CellProps) {
  const length = use(ListLength);
  return (
    <ListCell
      {...props}
      onLayout={(event) => {
        if (props.index < length.current) onLayout?.(event);
      }}
    />
  );
}

const keepListPlace = (list: Pick<FlashListRef<unknown>, 'getNativeScrollRef'> | null) =>
  keepPlace(list?.getNativeScrollRef());

const never = new Promise<never>(() => {});

function Still({ active, children }: { active: boolean; children: ReactNode }) {
  if (active) use(never);
  return children;
}
