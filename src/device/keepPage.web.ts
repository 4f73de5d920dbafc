/** Has the browser ask before the page is closed, reloaded or left, until the returned function is called. */
export function keepPage() {
  // One for each caller: the browser takes the same one only once, and the first to let go would end it for all.
  const ask = (event: Event) => event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
