import type { HtmlNode } from './HtmlNode';
import { parseHtml } from './parseHtml';

/** Where the links of an HTML text lead. */
export const linksOf = (html: string): string[] => linksIn(parseHtml(html));

const linksIn = (nodes: HtmlNode[]): string[] =>
  nodes.flatMap(node => (typeof node === 'string' ? [] : [node.href ?? [], linksIn(node.children)].flat()));
