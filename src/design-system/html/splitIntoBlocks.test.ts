/** @jest-environment jsdom */

import { parseHtml } from './parseHtml';
import { parseHtml as parseInBrowser } from './parseHtml.web';
import { splitIntoBlocks } from './splitIntoBlocks';

const text = (...runs: object[]) => ({ kind: 'text', runs });

it.each([
  {
    name: 'paragraphs below one another',
    html: '<p>Call us.</p>\n  <p>We are\n here&rsquo;s <b>now</b>.</p>',
    blocks: [
      text({ text: 'Call us.' }),
      text({ text: 'We are here’s ' }, { text: 'now', isBold: true }, { text: '.' }),
    ],
  },
  {
    name: 'line breaks, one of them written wrongly',
    html: 'One<br>two</br><br/>four<br>',
    blocks: [
      text(
        { text: 'One' },
        { text: '\n' },
        { text: 'two' },
        { text: '\n' },
        { text: '\n' },
        { text: 'four' },
        { text: '' },
      ),
    ],
  },
  {
    name: 'an empty line between paragraphs',
    html: '<p>A</p><br><p>B</p>',
    blocks: [text({ text: 'A' }), text({ text: '\u00A0' }), text({ text: 'B' })],
  },
  {
    name: 'links with the look around them',
    html: '<h3>See <a href="/help.html" onclick="steal()">help</a></h3>',
    blocks: [text({ text: 'See ', heading: 'h3' }, { text: 'help', heading: 'h3', href: '/help.html' })],
  },
  {
    name: 'a link that begins on a new line',
    html: 'See <a href="/help.html"><br>help</a>',
    blocks: [text({ text: 'See ' }, { text: '\n' }, { text: 'help', href: '/help.html' })],
  },
  {
    name: 'lists',
    html: '<ol><li>First</li> <li>Second</li></ol>',
    blocks: [
      { kind: 'item', mark: '1.', blocks: [text({ text: 'First' })] },
      { kind: 'item', mark: '2.', blocks: [text({ text: 'Second' })] },
    ],
  },
  {
    name: 'tables',
    html: '<table><tr><th>Fee</th><td>$5</td></tr></table>',
    blocks: [
      {
        kind: 'row',
        cells: [
          { isHeader: true, blocks: [text({ text: 'Fee' })] },
          { isHeader: false, blocks: [text({ text: '$5' })] },
        ],
      },
    ],
  },
  {
    name: 'nothing of scripts, styles and embedded pages',
    html: '<style>p{}</style>Hi<script>alert(1)</script><iframe src="//x">x</iframe><img src="//x" onerror="x()">',
    blocks: [text({ text: 'Hi' })],
  },
  {
    name: 'text with a stray sign',
    html: 'Less than 5 < 6 & more',
    blocks: [text({ text: 'Less than 5 < 6 & more' })],
  },
])('shows $name', ({ html, blocks }) => {
  expect(splitIntoBlocks(parseHtml(html))).toEqual(blocks);
  expect(splitIntoBlocks(parseInBrowser(html))).toEqual(blocks);
});

// The browser that Jest plays fails at it itself.
it('shows the text of an element that HTML does not know, whatever JavaScript has under its name', () => {
  const blocks = splitIntoBlocks(parseHtml('A <constructor>B</constructor>'));
  expect(blocks).toEqual([text({ text: 'A ' }, { text: 'B' })]);
});
