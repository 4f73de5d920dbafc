import { toggled } from '@/core/toggled';
import type { DownloadCandidateQuestion } from './records';

/** The questions to choose from, and what has been chosen. */
export type Offer = {
  questions: readonly DownloadCandidateQuestion[];
  /** How many the file is to hold. */
  count: number;
  /** Their ids, in the order they were chosen in. */
  selected: readonly string[];
  /** The first ones were chosen at once. */
  topTicked: boolean;
};

const topOf = ({ questions, count }: Offer) => questions.slice(0, count).map(({ _id }) => _id);

export const withTop = (offer: Offer, topTicked: boolean): Offer => ({
  ...offer,
  topTicked,
  selected: topTicked ? topOf(offer) : offer.selected.filter((id) => !topOf(offer).includes(id)),
});

export const withToggled = (offer: Offer, id: string): Offer => ({
  ...offer,
  topTicked: false,
  selected: toggled(offer.selected, id),
});

/** Why no file can be made yet; `number` is what stands in its field. */
export function problemOf({ selected, count }: Offer, number: string) {
  if (!number) return 'Please enter the number of questions you want to download before proceeding';
  if (selected.length === 0) return `Please select at least ${number} question to download`;
  if (selected.length !== count)
    return `The number of selected questions does not match your specified count. Please select exectly ${count} questions to proceed`;
  return '';
}
