/** The read cards that the quiz will be about, by their ids. */
export type CardChoice = {
  checked: readonly string[];
  /** Outlives the ticks: "Select Top" brings these back. */
  byHand: readonly string[];
  /** The state of "Select Top". */
  top: boolean;
};

export const nothingChosen: CardChoice = { checked: [], byHand: [], top: false };

/** The same cards, or others, are shown anew. */
export const withoutTicks = ({ byHand }: CardChoice, ids: readonly string[]): CardChoice => ({
  ...nothingChosen,
  byHand: byHand.filter((id) => ids.includes(id)),
});

export function tickCard({ checked, byHand, top }: CardChoice, id: string): CardChoice {
  const others = { checked: checked.filter((each) => each !== id), byHand: byHand.filter((each) => each !== id), top };
  return checked.includes(id) ? others : { checked: [...others.checked, id], byHand: [...others.byHand, id], top };
}

/** Ticks the first `count` cards, or takes their ticks away; below them the reader's own ticks count. */
export function tickTop({ byHand, top }: CardChoice, ids: readonly string[], count: number): CardChoice {
  return { checked: ids.filter((id, place) => (place < count ? !top : byHand.includes(id))), byHand, top: !top };
}
