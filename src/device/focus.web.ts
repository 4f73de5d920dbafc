/** What had the focus last outside every dialog. */
let beneath: Element | null = null;

export function rememberFocus() {
  const focused = document.activeElement;
  if (!focused?.closest('[role="dialog"]')) beneath = focused;
  return () => {
    // The dialog is still there, and keeps the focus as long as it is.
    setTimeout(() => {
      // One dialog may follow another, as a question after a loader: what was in the first is gone.
      const target = focused?.isConnected ? focused : beneath;
      if (target instanceof HTMLElement) target.focus({ preventScroll: true });
    });
  };
}
