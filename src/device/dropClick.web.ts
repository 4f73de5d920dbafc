function drop(event: MouseEvent) {
  event.stopPropagation();
  event.preventDefault();
}

/** A browser ends a drag with a click on whatever it began on; called at the end of the drag, just before that click. */
export function dropClick() {
  window.addEventListener('click', drop, { capture: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}

const dropRepeated = (event: MouseEvent) => event.detail > 1 && drop(event);

/** The second half of a double press is not for what comes to light when a dialog opens or closes; called as it does. */
export function dropRepeatedClick() {
  window.addEventListener('click', dropRepeated, { capture: true });
  setTimeout(() => window.removeEventListener('click', dropRepeated, { capture: true }), 500);
}

/** What the last press began on. */
let pressed: EventTarget | null = null;

// A double press selects text: not that of a page which the first half has opened.
window.addEventListener(
  'mousedown',
  (event) => {
    if (event.detail > 1 && event.target !== pressed) event.preventDefault();
    pressed = event.target;
  },
  { capture: true },
);
