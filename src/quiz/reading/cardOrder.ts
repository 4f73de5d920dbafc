/** The cards by their ids as the reader goes through them, and the one on show. */
export type CardPlace = { order: readonly string[]; shown?: string };

/** Begins with the first card that has not been read. */
export function startReading(ids: readonly string[], isRead: (id: string) => boolean): CardPlace {
  const order = [...ids.filter((id) => !isRead(id)), ...ids.filter(isRead)];
  return { order, shown: order[0] };
}

/** Shows one card, in the order that the reader knows. */
export function showCard(ids: readonly string[], { order }: CardPlace, wanted: string): CardPlace {
  const known = order.filter((id) => ids.includes(id));
  const all = [...known, ...ids.filter((id) => !known.includes(id))];
  return { order: all, shown: all.includes(wanted) ? wanted : all[0] };
}
