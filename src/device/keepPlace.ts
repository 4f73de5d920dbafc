/** A phone's lists keep their place while another screen covers them. */
export const keepPlace = (_list: unknown): (() => void) | undefined => undefined;
