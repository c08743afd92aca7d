import { iconIdOf } from '../../src/content/icons/iconIds';
import { tesselIconKeys } from '../../src/content/icons/TesselIconKey';
import { issuer } from '../../src/content/issuer';
import { defaultBrandLegalContent, defaultGlobalLegalContent } from '../../src/content/legal/defaultLegalContent';
import { SubCapabilityId } from '../../src/content/SubCapabilityId';
import { brands, cardsOf, findBrand } from '../brands';
import { accountAlerts } from '../content/accountAlerts';
import { drawIcon } from '../content/drawIcon';
import { editedPages } from '../content/editedPages';
import { errorFeatures, errorMessages } from '../content/errorMessages';
import { onboardingAnimations } from '../content/onboardingAnimations';
import { type PageContent, pageDocument, withChanges } from '../content/pageDocument';
import { rewardsPages } from '../content/rewardsPages';
import type { SandboxCopy } from '../SandboxCopy';

const queries = '/content/graphql/execute.json/tesselmobile/';
const pageNames: string[] = Object.values(SubCapabilityId);
const hint =
  'The names that the server knows are the values in src/content/SubCapabilityId.ts, such as "login_page".\n';

/**
 * The content service. `POST /__sandbox/content` changes a page's words until the next reset, such as
 * `{ "page": "login_page", "texts": { "login-title": "Good morning" } }`; see `PageContent` for what else it takes.
 */
export function addContent(bank: SandboxCopy) {
  const pages = new Map(Object.entries(editedPages));

  bank.http.get(`${queries}*`, c => {
    const [, query, path] =
      /([^/;]+);path=\/content\/dam\/tesselmobile\/us\/en\/([^;]+);release=r3$/.exec(c.req.path) ?? [];
    const data = query && documents[query]?.(path, pages, new URL(c.req.url).origin);
    return data ? c.json({ data }) : c.json({ errors: [{ message: `No document at ${c.req.path}` }] });
  });

  // Icons lie in the folder "/content/dam" of the content server, which is "/content" here.
  bank.http.get('/content/content/dam/*', c => {
    const icon = drawIcon(c.req.path.split('/').at(-1) ?? '');
    return icon
      ? c.body(icon, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' })
      : c.notFound();
  });

  bank.http.post('/__sandbox/content', async c => {
    const { page, ...changes } = await c.req.json<PageContent & { page: string }>();
    if (!pageNames.includes(page)) return c.text(`No page is called "${page}". ${hint}`, 400);
    pages.set(page, withChanges(pages.get(page), changes));
    return c.json({});
  });
}

type Answer = (path: string, pages: Map<string, PageContent>, origin: string) => object | undefined;

/** What each stored query answers for a path, which starts with "global" or a brand. */
const documents: Record<string, Answer> = {
  subCapabilityByPath(path, pages, origin) {
    const [owner, , page, file] = path.split('/');
    if (!page || page !== file) return undefined;
    const brand = findBrand(owner)?.id ?? owner;
    // A page without words of its own is an empty document.
    const content = withChanges(rewardsPages(brand, origin)[page], pages.get(page));
    return { ...legalTextsOf(page, brand), ...pageDocument(page, content) };
  },
  accountVantel: () => ({
    accountVantelConfigModelByPath: { item: { subCapabilityId: 'account_vantel_types', pro: {}, hard: {}, soft: {} } },
  }),
  // Nothing has to be told to everybody.
  alerts: path => ({
    alertListByPath: { item: { alerts: path.includes('customer-specific') ? accountAlerts : [] } },
  }),
  // Icons without a picture of their own: the app shows the ones that are built in.
  icons: () => ({
    iconListByPath: {
      item: {
        icons: tesselIconKeys.map(key => ({ iconId: iconIdOf(key), iconUrl: { _path: '' } })),
        shapesMetadata: { circleRadius: 40, borderRadius: 40 },
      },
    },
  }),
  onboardingAnimation: () => ({ onboardingAnimationsByPath: { item: { onboardingAnimations } } }),
  errorMessages: () => ({
    errorMessageListByPath: {
      item: {
        errorMessageList: Object.entries(errorMessages).map(([errorCode, html]) => ({
          errorCode,
          errorMessage: { html },
          features: errorFeatures[errorCode] ?? [],
        })),
      },
    },
  }),
  cardList: () => ({
    brandGridByPath: {
      item: {
        brands: brands.map(brand => {
          const cards = cardsOf(brand);
          return {
            brandId: brand.id,
            brandImage: { _path: cards[0].picture },
            accessibilityText: brand.name,
            supportedCards: cards.map(card => ({
              cardId: card.id,
              cardName: card.name,
              cardArt: { _path: card.picture },
              signInUrl: `${card.site}/login`,
              accessibilityText: card.name,
            })),
          };
        }),
      },
    },
  }),
  clientVariable(path) {
    const brand = findBrand(path.split('/')[0]);
    return (
      brand && {
        clientVariableByPath: {
          item: {
            clientCsPhone: brand.phone,
            clientCsPhoneHtml: { html: `<p><a href="tel:${brand.phone}">${brand.phone}</a></p>` },
            clientSeoKeywords: brand.cards[0],
            rewardsInfoRewardProgramCurrencyPluralLowerCase: 'dollars',
            bankName: 'Dravo Capital Bank',
            clientCsAddress: 'PO Box 100114',
            clientCsCityStateZip: 'Columbus, OH 43218',
            bankPhoneTddTty: '1-800-555-5556',
            accountVantelBannerSuppressDays: '5',
          },
        },
      }
    );
  },
};

/** The pages that carry legal texts, besides their words. */
const legalDocuments: Record<string, object> = {
  eula_page: defaultGlobalLegalContent.data,
  policies_and_terms_content: defaultGlobalLegalContent.data,
  brand_specific_policies_and_terms_details: defaultBrandLegalContent.data,
};

/** The built-in texts name one card and its phone number; each brand has its own. */
function legalTextsOf(page: string, brandId: string): object {
  const { cardName, customerCarePhone } = issuer;
  const { cards, phone } = findBrand(brandId) ?? { cards: [cardName], phone: customerCarePhone };
  const texts = JSON.stringify(legalDocuments[page] ?? {});
  return JSON.parse(texts.replaceAll(cardName, cards[0]).replaceAll(customerCarePhone, phone));
}
