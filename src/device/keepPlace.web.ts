const places = new WeakMap<Element, number>();

/** A browser may forget how far a list was scrolled while it is covered: gives it back once the list has a size again. */
export function keepPlace(list: unknown) {
  if (!(list instanceof HTMLElement)) return;
  const remember = () => list.clientHeight > 0 && places.set(list, list.scrollTop);
  const sizes = new ResizeObserver(() => {
    if (list.clientHeight === 0) return;
    list.scrollTop = places.get(list) ?? 0;
    // Covered right after a scroll, the list was told that it is at its top, and would draw what lies there.
    list.dispatchEvent(new Event('scroll'));
  });
  list.addEventListener('scroll', remember);
  sizes.observe(list);
  return () => {
    list.removeEventListener('scroll', remember);
    sizes.disconnect();
  };
}
