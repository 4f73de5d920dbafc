import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

type ListCellProps = ViewProps & { ref?: Ref<View>; index: number };

/**
 * A long list draws a new entry in whatever cell is free, and the Tab key and screen readers go by the order in the page:
 * so each cell takes the place there that it has on the screen.
 */
export function ListCell({ ref, index, ...props }: ListCellProps) {
  const cell = useRef<View>(null);
  useImperativeHandle<View | null, View | null>(ref, () => cell.current);

  useLayoutEffect(() => {
    const element: unknown = cell.current;
    if (!(element instanceof HTMLElement)) return;
    places.set(element, index);
    putInOrder(element.parentElement?.children ?? []);
  }, [index]);

  return <View ref={cell} {...props} />;
}

const places = new WeakMap<Element, number>();

function putInOrder(cells: Iterable<Element>) {
  const sorted = [...cells].sort((one, other) => (places.get(one) ?? 0) - (places.get(other) ?? 0));
  // What is moved loses the focus, so the others are moved around it.
  const focused = sorted.findIndex((cell) => cell.contains(document.activeElement));
  const fixed = focused < 0 ? Math.floor(sorted.length / 2) : focused;
  sorted.slice(fixed).reduce((before, cell) => {
    if (before !== cell && before.nextElementSibling !== cell) before.after(cell);
    return cell;
  });
  sorted.slice(0, fixed + 1).reduceRight((after, cell) => {
    if (after !== cell && after.previousElementSibling !== cell) after.before(cell);
    return cell;
  });
}
