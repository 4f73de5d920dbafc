export function rememberFocus() {
  const focused = document.activeElement;
  return () => {
    // The dialog is still there, and keeps the focus as long as it is.
    setTimeout(() => focused instanceof HTMLElement && focused.focus({ preventScroll: true }));
  };
}
