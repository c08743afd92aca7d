/** All that we keep of an HTML text: its tags, its words, and where its links lead. */
export type HtmlNode = string | HtmlElement;

export interface HtmlElement {
  tag: string;
  href?: string;
  children: HtmlNode[];
}

// What stands in these is not text for people. All other tags that we do not know give way to what is in them.
const hiddenTags = new Set(['script', 'style', 'template', 'title', 'iframe', 'object', 'svg', 'select', 'textarea']);

export const isHidden = (tag: string) => hiddenTags.has(tag);
