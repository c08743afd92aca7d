/** The words of one page, by content key; what is not given keeps the text that is built into the app. */
export interface PageContent {
  texts?: Record<string, string>;
  /** Labels of buttons and links. */
  ctas?: Record<string, string>;
  /** Paths of pictures. */
  images?: Record<string, string>;
  /** What selectors offer. */
  dropdowns?: Record<string, { name: string; value: string }[]>;
  /** The questions and answers of "helpFaqs", as the app's `FaqItem` reads them. */
  faq?: object;
  /** What only some pages have, such as the perks of a card. */
  parts?: object;
  /** What a card brings, as the app's `RewardsCategory` reads it. */
  benefits?: object;
  legal?: { id: string; title: string; version: string; html: string; url?: string }[];
}

/** Where two of them have words for the same key, those of `other` count. */
export const withChanges = (page: PageContent = {}, other: PageContent = {}): PageContent => ({
  ...page,
  ...other,
  texts: { ...page.texts, ...other.texts },
  ctas: { ...page.ctas, ...other.ctas },
  images: { ...page.images, ...other.images },
  dropdowns: { ...page.dropdowns, ...other.dropdowns },
});

/** The page as the content service sends it. */
export function pageDocument(
  page: string,
  { texts = {}, ctas = {}, images = {}, dropdowns = {}, parts, benefits, faq, legal }: PageContent,
) {
  return {
    screenByPath: {
      item: {
        subCapabilityId: page,
        text: [...Object.entries(texts), ...otherTexts].map(([id, words]) => ({
          ...item(id, words),
          htmlText: { html: words },
        })),
        cta: Object.entries(ctas).map(([id, words]) => item(id, words)),
        images: Object.entries(images).map(([imageId, _path]) => ({ imageId, imageUrl: { _path } })),
        ...parts,
        dropdown: Object.entries(dropdowns).map(([id, list]) => ({ id, list })),
      },
    },
    ...(benefits && { rewordsCategoryByPath: { item: benefits } }),
    ...(faq && { faqscreenByPath: { item: faq } }),
    ...(legal && {
      legalScreenByPath: { item: { content: legal.map(({ html, ...document }) => ({ ...document, body: { html } })) } },
    }),
  };
}

const item = (id: string, words: string) => ({ id, plainText: words, accessibilityText: words });

/** Real pages have 10 to 20 kB, most of it for other releases of the app: a start has to be quick all the same. */
const otherTexts = Array.from({ length: 40 }, (_, index) => [
  `text-of-another-release-${index + 1}`,
  'Your statement is ready. Sign in to review it, to make a payment or to set up <b>automatic payments</b>.',
]);
