import { readRuns } from './readRuns';
import { walkHtml } from './walkHtml';

test.each([
  ['2 < 3 &amp; <b>bold</b>&nbsp;&lt;i&gt;', '2 < 3 & bold\u00a0<i>'],
  ['<p>One\n  two</p>\n<p>Three<br>four</p>', 'One two\n\nThree\nfour'],
  ['<ol><li>A</li><li>B</li></ol><ul><li>C</li></ul>', '1.  A\n2.  B\n•  C'],
  ['<b>never <i>closed', 'never closed'],
  ['if <b>x</b><y', 'if x<y'],
  ['Pens & paper,\nif x<y', 'Pens & paper,\nif x<y'],
  ['a<script>alert(1)</script><style>p{}</style><iframe src="x">y</iframe><img src=x onerror=alert(1)>b', 'ab'],
])('%s reads as text', (html, text) => {
  const runs = readRuns(html, walkHtml);
  expect(runs.map((run) => run.text).join('')).toBe(text);
});

test.each([
  ['https://school.example/a?b=1', true],
  ['mailto:a@school.example', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['data:text/html,x', false],
  ['/settings', false],
])('a link to %j: %p', (address, isLink) => {
  const runs = readRuns(`<a href="${address}" onclick="alert(1)">here</a> and on`, walkHtml);
  expect(runs).toEqual(isLink ? [{ text: 'here', href: address }, { text: ' and on' }] : [{ text: 'here and on' }]);
});

test('a text made to hold up the screen is cut into few pieces', () => {
  expect(readRuns('<b>x</b>y'.repeat(10_000), walkHtml).length).toBeLessThan(1000);
  expect(readRuns(`${'<b><i>'.repeat(10_000)}x`, walkHtml)).toEqual([{ text: 'x', bold: true, italic: true }]);
});
