/** In a browser the toolkit presses only buttons by the space bar. */
export const pressOnSpace = (press: () => void) => ({
  onKeyDown(event: { key: string; preventDefault: () => void }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});
