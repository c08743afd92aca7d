const references: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** For values that people or servers typed, before they go into an HTML text. */
export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, character => references[character]);

const characters = Object.fromEntries(
  Object.entries(references).map(([character, reference]) => [reference, character]),
);

/** An HTML text as it is spoken. */
export const stripHtml = (html: string): string =>
  html.replace(/<[^>]*>|&#?\w+;/g, part => (Object.hasOwn(characters, part) ? characters[part] : ' '));

/** The first words in bold, which some failures of the bank use as their title. */
export const extractStrongText = (html: string): string => /<strong>(.*?)<\/strong>/is.exec(html)?.[1] ?? 'Error';

export const extractFirstParagraph = (html: string): string => /<p>(.*?)<\/p>/is.exec(html)?.[1] ?? html;
