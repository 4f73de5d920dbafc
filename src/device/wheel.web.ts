import type { followWheel as followOnPhone } from './wheel';

/** A wheel, and more so a touchpad, goes on for a while after the move that was meant; in milliseconds. */
const REST = 120;

/** One move of the wheel is one page: by itself a browser scrolls too little for that, and returns to the page before. */
export const followWheel: typeof followOnPhone = (view, turn) => {
  if (!(view instanceof HTMLElement)) return;
  let last = Number.NEGATIVE_INFINITY;
  const follow = (event: WheelEvent) => {
    // Pages beside each other are left to the browser, and zooming as well.
    if (event.ctrlKey || Math.abs(event.deltaY) <= Math.abs(event.deltaX)) return;
    event.preventDefault();
    if (event.timeStamp - last > REST) turn(event.deltaY > 0 ? 1 : -1);
    last = event.timeStamp;
  };
  view.addEventListener('wheel', follow, { passive: false });
  return () => view.removeEventListener('wheel', follow);
};
