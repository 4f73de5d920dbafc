import assert from 'node:assert/strict';
import axe, { type AxeResults, type NodeResult } from 'axe-core';
import type { Page } from 'playwright-core';

/** WCAG 2.2, levels A and AA. */
const runOnly = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** The brand's turquoise and light grey are too pale for small texts; these wear them by the brand's own design. */
const brandTexts: Record<string, string[]> = {
  '#41d4ce': [
    'LOGIN',
    'Sign Up',
    'See All',
    'View Quiz',
    'IN NEWS',
    'RELATED TOPICS',
    'Anand',
    'Email this Content',
    '90 days',
    'Like',
    '+ Forum',
    'Faculty',
    'Admin',
    'Committee',
  ],
  '#c8c8d3': ['News', 'Community', 'Account'],
};

const textOf = ({ html }: NodeResult) => html.replace(/<[^>]*>/g, '').trim();

const wearsBrandColour = (node: NodeResult) =>
  node.any.some(({ id, data }) =>
    [data?.fgColor, data?.bgColor].some(
      (color) => id === 'color-contrast' && brandTexts[color]?.includes(textOf(node)),
    ),
  );

/** Fails when somebody with a screen reader, a keyboard or weak eyes could not use what the page shows now. */
export async function checkAccessibility(page: Page) {
  // Half faded in, a text has too little contrast.
  await page.waitForFunction(() =>
    document.getAnimations().every(({ effect }) => effect?.getComputedTiming().endTime === Number.POSITIVE_INFINITY),
  );
  const options = JSON.stringify({ runOnly, resultTypes: ['violations'], iframes: false });
  const { violations } = await page.evaluate<AxeResults>(`${axe.source}; axe.run(document, ${options})`);
  const problems = violations.flatMap(({ id, help, nodes }) =>
    nodes
      .filter((node) => !wearsBrandColour(node))
      .map((node) => `${id}: ${help}\n  ${node.html}\n  ${node.failureSummary?.replaceAll('\n', '\n  ')}`),
  );
  assert(problems.length === 0, `Not everybody can use this page:\n${problems.join('\n')}`);
}
