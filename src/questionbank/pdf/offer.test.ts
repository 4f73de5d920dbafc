import { type Offer, problemOf, withToggled, withTop } from './offer';

const questions = ['a', 'b', 'c', 'd'].map((_id) => ({ _id }));
const found: Offer = { questions, count: 2, selected: [], topTicked: false };

const top = (offer: Offer) => withTop(offer, !offer.topTicked);
const press = (id: string) => (offer: Offer) => withToggled(offer, id);

test.each<[string, ((offer: Offer) => Offer)[], string, boolean, RegExp]>([
  ['nothing', [], '', false, /^Please select at least 2 question to download$/],
  ['the first ones at once', [top], 'a b', true, /^$/],
  ['those in place of others', [press('d'), top], 'a b', true, /^$/],
  ['one of them less', [top, press('a')], 'b', false, /exectly 2 questions/],
  ['others only', [press('d'), press('c')], 'd c', false, /^$/],
  ['one too many', [top, press('d')], 'a b d', false, /exectly 2 questions/],
  ['without the first ones again', [top, press('d'), top, press('c'), top, top], '', false, /at least 2/],
])('chosen: %s', (_, steps, selected, topTicked, problem) => {
  const offer = steps.reduce((current, step) => step(current), found);
  expect({ selected: offer.selected.join(' '), topTicked: offer.topTicked }).toEqual({ selected, topTicked });
  expect(problemOf(offer, '2')).toMatch(problem);
});
