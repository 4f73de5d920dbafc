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

/** Remembers for each screen what had the focus in it; `giveBack` is for when another screen is on show than before. */
export function keepScreenFocus(shownScreen: () => string | undefined) {
  const focusedIn = new Map<string | undefined, HTMLElement>();

  function remember({ target }: FocusEvent) {
    if (target instanceof HTMLElement && !target.closest('[role="dialog"]')) focusedIn.set(shownScreen(), target);
  }

  /** What has the focus may be on a screen that is gone, or covered by now. */
  const isFocusFree = () => !document.activeElement?.checkVisibility() || document.activeElement === document.body;

  document.addEventListener('focusin', remember);
  return {
    giveBack() {
      for (const [screen, element] of focusedIn) if (!element.isConnected) focusedIn.delete(screen);
      // Once the screen is drawn again.
      setTimeout(() => {
        if (isFocusFree()) focusedIn.get(shownScreen())?.focus({ preventScroll: true });
      });
    },
    stop: () => document.removeEventListener('focusin', remember),
  };
}

/** Gives a view the focus unless something in it has it that can be used: keys are heard by what has the focus alone. */
export function focusWithin(view: unknown) {
  if (!(view instanceof HTMLElement)) return;
  const focused = document.activeElement;
  if (!view.contains(focused) || focused?.matches(':disabled, [inert] *')) view.focus({ preventScroll: true });
}
