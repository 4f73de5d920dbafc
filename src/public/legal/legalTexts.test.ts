import type { LegalBlock } from './parseLegalText';
import { privacyPolicy } from './privacyPolicy';
import { termsOfUse } from './termsOfUse';

/** The links of each section by its number; 0 is the opening. */
function linksBySection(blocks: LegalBlock[]) {
  const found: Record<number, string> = {};
  let section = 0;
  for (const { kind, runs } of blocks) {
    if (kind === 'heading') expect(runs[0]?.text).toMatch(new RegExp(`^${++section}\\. `));
    const links = runs.flatMap(({ link }) => link ?? []);
    if (links.length > 0) found[section] = links.join(' ');
    // A mark that was not understood would be shown as it is written.
    for (const { text } of runs) expect(text).not.toMatch(/[[\]{}#!]/);
  }
  return { blocks: blocks.length, sections: section, found };
}

test('the privacy policy is complete', () => {
  expect(linksBySection(privacyPolicy)).toEqual({
    blocks: 60,
    sections: 24,
    found: { 5: 'mail', 6: 'mail', 8: 'mail', 9: 'mail', 19: 'mail mail', 20: 'mail', 23: 'mail' },
  });
});

test('the terms of use are complete', () => {
  expect(linksBySection(termsOfUse)).toEqual({
    blocks: 47,
    sections: 21,
    found: {
      1: 'privacy',
      4: 'privacy privacy',
      5: 'mail mail',
      6: 'privacy',
      7: 'privacy',
      10: 'privacy',
      11: 'privacy privacy privacy',
      14: 'privacy privacy',
      16: 'privacy mail privacy mail',
      20: 'mail privacy privacy privacy',
      21: 'mail',
    },
  });
});
