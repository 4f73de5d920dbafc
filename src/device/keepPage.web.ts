const ask = (event: Event) => event.preventDefault();

/** Has the browser ask before the page is closed, reloaded or left, until the returned function is called. */
export function keepPage() {
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
