/** Exactly the first of the list are chosen, in whichever order. */
export const isTop = (chosen: readonly string[], top: readonly string[]) =>
  top.length > 0 && chosen.length === top.length && top.every((id) => chosen.includes(id));

export const wrongCount = (count: string) =>
  `The number of questions selected doesn’t match the required count. Please select ${count} questions to continue.`;
