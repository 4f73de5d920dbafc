/** A phone shows its own splash screen for a moment only. */
export const logoShownFor = () => 0;
