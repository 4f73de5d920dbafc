/** A phone runs the app once. */
export const onChangedElsewhere = (_keys: readonly string[], _onChange: () => void) => () => {};
