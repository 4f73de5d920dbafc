/** For how many milliseconds the page has shown its logo, which it does before any script has run. */
export function logoShownFor() {
  const [paint] = performance.getEntriesByName('first-contentful-paint');
  return paint ? performance.now() - paint.startTime : 0;
}
