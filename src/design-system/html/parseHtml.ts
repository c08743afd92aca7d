import { type HtmlElement, type HtmlNode, isHidden } from './HtmlNode';

export function parseHtml(html: string): HtmlNode[] {
  // The start of the app does not wait for the parser: the first formatted text loads it.
  const { Parser }: typeof import('htmlparser2') = require('htmlparser2');
  const root: HtmlElement = { tag: 'body', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, { href }) {
      const element: HtmlElement = { tag, href, children: [] };
      if (!isHidden(tag)) open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext(text) {
      // The parser hands a text over in pieces.
      const siblings = open.at(-1)?.children ?? [];
      const last = siblings.at(-1);
      if (typeof last === 'string') siblings[siblings.length - 1] = last + text;
      else siblings.push(text);
    },
    onclosetag: () => void open.pop(),
  });
  parser.end(html);
  return root.children;
}
