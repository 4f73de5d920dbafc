/** A phone runs the app once. */
export const onChangedElsewhere = (_key: string, _onChange: () => void) => () => {};
