import { entryOf } from '@/core/records/json';
import type { HtmlElement, HtmlNode } from './HtmlNode';

export type Heading = 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

interface Look {
  heading?: Heading;
  isBold?: boolean;
  isUnderlined?: boolean;
  isRaised?: boolean;
  /** Where the link leads that the text belongs to. */
  href?: string;
}

/** A piece of text in one look. */
export interface TextRun extends Look {
  text: string;
}

export type HtmlBlock =
  | { kind: 'text'; runs: TextRun[] }
  | { kind: 'item'; mark: string; blocks: HtmlBlock[] }
  | { kind: 'row'; cells: { isHeader: boolean; blocks: HtmlBlock[] }[] };

const emptyLine = '\u00A0';

const looks: Record<string, (element: HtmlElement) => Look> = {
  a: ({ href }) => ({ href }),
  b: () => ({ isBold: true }),
  strong: () => ({ isBold: true }),
  sup: () => ({ isRaised: true }),
  u: () => ({ isUnderlined: true }),
};

const blocksOfTag: Record<string, (element: HtmlElement, look: Look) => HtmlBlock[]> = {
  ...Object.fromEntries(
    ['p', 'div', 'section', 'blockquote', 'center', 'table', 'thead', 'tbody', 'tfoot'].map(tag => [
      tag,
      ({ children }, look) => splitIntoBlocks(children, look),
    ]),
  ),
  ...Object.fromEntries(
    (['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const).map(heading => [
      heading,
      ({ children }, look) => splitIntoBlocks(children, { ...look, heading }),
    ]),
  ),
  ul: ({ children }, look) => listItems(children, look, () => '•'),
  ol: ({ children }, look) => listItems(children, look, index => `${index + 1}.`),
  tr: ({ children }, look) => [
    {
      kind: 'row',
      cells: elementsOf(children).map(cell => ({
        isHeader: cell.tag === 'th',
        blocks: splitIntoBlocks(cell.children, look),
      })),
    },
  ],
};

/** An HTML text as what stands below one another: texts, list items and the rows of tables. */
export function splitIntoBlocks(nodes: HtmlNode[], outerLook: Look = {}): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: TextRun[] = [];

  function endText() {
    const shown = withoutLooseBlanks(runs);
    runs = [];
    if (shown.length > 0) blocks.push({ kind: 'text', runs: shown });
  }

  function add(node: HtmlNode, look: Look) {
    if (typeof node === 'string') return void runs.push({ ...look, text: node.replace(/[ \t\r\n]+/g, ' ') });
    // No part of a link: screen readers would find one without a name.
    if (node.tag === 'br') return void runs.push({ ...look, href: undefined, text: '\n' });
    const blocksOf = entryOf(blocksOfTag, node.tag);
    if (blocksOf) {
      endText();
      blocks.push(...blocksOf(node, look));
    } else {
      for (const child of node.children) add(child, { ...look, ...entryOf(looks, node.tag)?.(node) });
    }
  }

  for (const node of nodes) add(node, outerLook);
  endText();
  return blocks;
}

const elementsOf = (nodes: HtmlNode[]) => nodes.filter(node => typeof node !== 'string');

const listItems = (nodes: HtmlNode[], look: Look, markOf: (index: number) => string): HtmlBlock[] =>
  elementsOf(nodes).map((item, index) => ({
    kind: 'item',
    mark: markOf(index),
    blocks: splitIntoBlocks(item.children, look),
  }));

/** Browsers show no blank at the ends of a line and no line behind the last line break, and neither do we. */
function withoutLooseBlanks(runs: TextRun[]): TextRun[] {
  const shown: TextRun[] = [];
  for (const run of runs) {
    const isLoose = /(^|[ \n])$/.test(shown.at(-1)?.text ?? '');
    const text = isLoose ? run.text.replace(/^ /, '') : run.text;
    if (text !== '') shown.push({ ...run, text });
  }
  const last = shown.at(-1);
  if (!last) return [];
  last.text = last.text.replace(/ $|\n$/, '');
  // An empty line has no height of its own on phones.
  if (/(^|\n)$/.test(shown.map(run => run.text).join(''))) last.text += emptyLine;
  return shown;
}
