/** How many steps of the app lie before the browser's present entry; a page that is loaded anew still finds them there. */
const currentStep = (): number => window.history.state?.step ?? 0;

// A step back to an entry that a framed page has added is silent, and another is needed. Busy browsers take almost a second.
const PATIENCE = 1000;

const dialogs: (() => void)[] = [];

/** While a dialog is open, the browser's buttons lead nowhere; the newest dialog hears of the back button instead. */
export function holdHistory(onBack: () => void) {
  dialogs.push(onBack);
  return () => void dialogs.splice(dialogs.lastIndexOf(onBack), 1);
}

/**
 * Keeps as many steps in the browser's history as `showStep` was last told; the address stays as it was opened.
 * `onWalk` hears where the browser's own buttons lead.
 */
export function keepHistory(onWalk: (step: number) => void) {
  let wanted = 0;
  let walking: ReturnType<typeof setTimeout> | undefined;

  function settle() {
    if (walking !== undefined) return;
    for (let step = currentStep() + 1; step <= wanted; step++) window.history.pushState({ step }, '');
    if (currentStep() === wanted) return;
    walking = setTimeout(goOn, PATIENCE);
    window.history.go(wanted - currentStep());
  }

  /** The app may have moved on meanwhile. */
  function goOn() {
    clearTimeout(walking);
    walking = undefined;
    settle();
  }

  function handleArrival() {
    if (walking !== undefined) return goOn();
    const dialog = dialogs.at(-1);
    if (dialog) {
      const isBack = currentStep() < wanted;
      settle();
      if (isBack) dialog();
      return;
    }
    wanted = currentStep();
    onWalk(wanted);
  }

  window.addEventListener('popstate', handleArrival);
  return {
    showStep(step: number) {
      wanted = step;
      settle();
    },
    stop: () => window.removeEventListener('popstate', handleArrival),
  };
}
