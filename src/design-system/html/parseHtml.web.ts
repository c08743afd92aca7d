import { type HtmlNode, isHidden } from './HtmlNode';

/** Browsers have a parser of their own. What it returns is no part of the page, so no script in it runs. */
export const parseHtml = (html: string): HtmlNode[] => nodesOf(new DOMParser().parseFromString(html, 'text/html').body);

const nodesOf = (parent: Node): HtmlNode[] =>
  [...parent.childNodes].flatMap((node): HtmlNode[] => {
    if (node instanceof Text) return [node.data];
    if (!(node instanceof Element) || isHidden(node.localName)) return [];
    return [{ tag: node.localName, href: node.getAttribute('href') ?? undefined, children: nodesOf(node) }];
  });
