function drop(event: MouseEvent) {
  event.stopPropagation();
  event.preventDefault();
}

/** A browser ends a drag with a click on whatever it began on; called at the end of the drag, just before that click. */
export function dropClick() {
  window.addEventListener('click', drop, { capture: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}
