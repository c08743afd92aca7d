import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  href?: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

// What stands in these is not text for people. All other tags that we do not know give way to what is in them.
const dropped = new Set(['script', 'style', 'template', 'title', 'iframe', 'object', 'svg', 'select', 'textarea']);

/** The tags and texts of an HTML text. Attributes other than a link's address are left out. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: 'body', children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, { href }) {
      const element: HtmlElement = { tag, href, children: [] };
      if (!dropped.has(tag)) open.at(-1)?.children.push(element);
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
