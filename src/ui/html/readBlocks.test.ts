import { joinBlocks } from './joinBlocks';
import { readBlocks } from './readBlocks';
import { walkHtml } from './walkHtml';

test.each([
  ['2 < 3 &amp; <b>bold</b>&nbsp;&lt;i&gt;', '2 < 3 & bold\u00a0<i>'],
  ['<p>One\n  two</p>\n<p>Three<br>four</p>', 'One two\n\nThree\nfour'],
  ['<ol><li>A</li><li>B</li></ol><ul><li>C</li></ul>', '1.  A\n2.  B\n•  C'],
  ['<b>never <i>closed', 'never closed'],
  ['10<sup>3</sup> H<sub>2</sub>O 1<sup>st</sup>', '10³ H₂O 1st'],
  ['if <b>x</b><y', 'if x<y'],
  ['Pens & paper,\nif x<y', 'Pens & paper,\nif x<y'],
  ['<p>See <img src="x" alt=" a map ">, <img alt="">then go</p>', 'See a map, then go'],
  ['a<script>alert(1)</script><style>p{}</style><iframe src="x">y</iframe><img src=x onerror=alert(1)>b', 'ab'],
])('%s reads as text', (html, text) => {
  const runs = joinBlocks(readBlocks(html, walkHtml));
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
  const runs = joinBlocks(readBlocks(`<a href="${address}" onclick="alert(1)">here</a> and on`, walkHtml));
  expect(runs).toEqual(isLink ? [{ text: 'here', href: address }, { text: ' and on' }] : [{ text: 'here and on' }]);
});

test('a text made to hold up the screen is cut into few pieces', () => {
  expect(joinBlocks(readBlocks('<b>x</b>y'.repeat(10_000), walkHtml)).length).toBeLessThan(1000);
  expect(joinBlocks(readBlocks(`${'<b><i>'.repeat(10_000)}x`, walkHtml))).toEqual([
    { text: 'x', bold: true, italic: true },
  ]);
});

test('a text of the editor keeps its lists, quotes, code and places', () => {
  const blocks = readBlocks(
    `<h2 class="ql-align-center">Title</h2><p><br></p><p class="ql-indent-8 ql-align-justify">Far <u>in</u> </p>
    <ol><li>One</li><li data-list="bullet" class="ql-indent-1">Dot</li><li class="ql-indent-1">Sub</li><li><br></li>
      <li><p>Two</p><p>more</p><ol><li>Deep</li></ol></li></ol>
    <ol><li>Anew</li></ol>
    <blockquote>Said<br><br>twice</blockquote><pre>\nif x:\n  y\n</pre>
    <div class="ql-code-block-container"><div class="ql-code-block">a</div><div class="ql-code-block"><br></div><div>  b</div></div>
    <table><tr><td>Left</td><td>Right</td></tr></table>&nbsp;<p class="ql-indent-99 ql-align-left" style="position:fixed"> </p>`,
    walkHtml,
  );
  const shown = blocks.map(({ runs, breaks, depth, marker = '', ...setting }) => [
    depth,
    marker,
    runs.map((run) => run.text).join(''),
    setting,
  ]);
  expect(shown).toEqual([
    [0, '', 'Title', { heading: 2, align: 'center' }],
    [0, '', 'Far in', { indent: 8, align: 'justify' }],
    [1, '1.', 'One', {}],
    [2, '•', 'Dot', {}],
    [2, '1.', 'Sub', {}],
    [1, '2.', 'Two', {}],
    [1, '', 'more', {}],
    [2, '1.', 'Deep', {}],
    [1, '1.', 'Anew', {}],
    [0, '', 'Said', { quoted: true }],
    [0, '', 'twice', { quoted: true }],
    [0, '', 'if x:\n  y', { code: true }],
    [0, '', 'a\n\n  b', { code: true }],
    [0, '', 'Left Right', {}],
  ]);
});
