/*
 * Builds the policy links for cardholders and for people who have not signed in, and gives the
 * title and HTML of the documents shown inside the app. Each entry opens a web page or a document
 * through a small helper that returns a function, so navigation waits for the tap. Cardholders'
 * documents are opened by key, from which policyTitle() and policyHtml() find title and text.
 * Public documents are opened with title and filled HTML passed along.
 */
import { decodeHTML } from 'entities/decode';
import type { LinkListEntry } from '@/components/lists/LinkList';
import { brandLegalDocumentHtml, globalLegalDocumentHtml } from '@/content/legalTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { rewardsTermsUrl } from '@/content/rewardsContent';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { TermsRoutes } from '@/navigation/destinations/TermsRoutes';
import { WebViewRoutes } from '@/navigation/destinations/WebViewRoutes';
import { publicPolicyTexts, policyTexts as texts } from '../texts/policyTexts';

/** The legal texts that the app shows itself, by their ids in the content service, "califorina" included. */
const documentNames = {
  'online-califorina': 'onlinePrivacy',
  eula: 'endUserAgreement',
  reward: 'rewardsTerms',
} as const;
/**
 * A new document needs an entry above whose value is also a key of the policy texts, as
 * policyTitle() looks it up there.
 */
export type PolicyTextKey = keyof typeof documentNames;

/**
 * Goes through two lookups: 'eula' gives 'endUserAgreement', which gives the title under that
 * name.
 */
export const policyTitle = (key: PolicyTextKey): string => texts[documentNames[key]];

/**
 * Relies on fillPolicy, a constant declared further down, so it can be called only once the module
 * has finished loading.
 */
export const policyHtml = (key: PolicyTextKey): string => fillPolicy(brandLegalDocumentHtml(key));

// The bank writes the HTML of these texts with its references escaped once more.
const fillPolicy = (html: string) => ContentPlaceholders.fill(decodeHTML(html), { stripPhoneParagraphs: true });

/** What somebody with an open account has agreed to, or can decide. */
export function policies(): LinkListEntry[] {
  const { isRewardsEnabled } = LocalStorageService.readClientCapabilities();
  const site = CurrentBrand.publicSiteName;
  // Built in any case, but spread into the list below only when rewards are enabled.
  const rewardsTerms: LinkListEntry = {
    label: texts.rewardsTerms,
    spokenLabel: texts.rewardsTermsAccessibility,
    testID: 'rewardsTermsCta',
    open: openRewardsTerms,
  };
  // The addresses use || because an emptied text must also give way to the built address. They are
  // settled while the list is built, not at the tap, so a list already made keeps the addresses it
  // has.
  return [
    {
      label: texts.financialPrivacy,
      spokenLabel: texts.financialPrivacyAccessibility,
      testID: 'financialPrivacy',
      open: openWebPage(texts.financialPrivacyUrl || financialPrivacyUrl()),
    },
    {
      label: texts.onlinePrivacy,
      spokenLabel: texts.onlinePrivacyAccessibility,
      testID: 'onlinePrivacy',
      open: openDocument('online-califorina'),
    },
    {
      label: texts.endUserAgreement,
      spokenLabel: texts.endUserAgreementAccessibility,
      testID: 'endUserPrivacy',
      open: openDocument('eula'),
    },
    {
      label: texts.cardAgreement,
      spokenLabel: texts.spokenCardAgreement,
      testID: 'policyCreditCardAgreement',
      open: openWebPage(
        texts.cardAgreementUrl || `${EnvironmentEndpoints.apiBaseUrl}/ac/${site}/public/credit-card-agreement`,
      ),
    },
    ...(isRewardsEnabled ? [rewardsTerms] : []),
    {
      label: texts.doNotSell,
      spokenLabel: texts.doNotSellAccessibility,
      testID: 'doNotSellOrShare',
      open: openWebPage(texts.doNotSellUrl || doNotSellUrl()),
    },
  ];
}

/** What everybody can read before they sign in. No brand's own texts are there yet. */
export const publicPolicies = (): LinkListEntry[] => [
  {
    label: publicPolicyTexts.financialPrivacy,
    spokenLabel: publicPolicyTexts.financialPrivacyAccessibility,
    testID: 'financialPrivacyPolicyTitle',
    open: openWebPage(publicPolicyTexts.financialPrivacyUrl || financialPrivacyUrl()),
  },
  {
    label: publicPolicyTexts.onlinePrivacy,
    spokenLabel: publicPolicyTexts.onlinePrivacyAccessibility,
    testID: 'privacyPolicyTitle',
    open: openPublicDocument(publicPolicyTexts.onlinePrivacy, 'online-califorina'),
  },
  {
    label: publicPolicyTexts.endUserAgreement,
    spokenLabel: publicPolicyTexts.endUserAgreementAccessibility,
    testID: 'endUserAgreementTitle',
    open: openPublicDocument(publicPolicyTexts.endUserAgreement, 'eula'),
  },
  {
    label: publicPolicyTexts.doNotSell,
    spokenLabel: publicPolicyTexts.doNotSellAccessibility,
    testID: 'doNotSellOrShareInfoTitle',
    open: openWebPage(publicPolicyTexts.doNotSellUrl || doNotSellUrl()),
  },
];

/** Some brands keep them on their web site. */
export const openRewardsTerms = () => {
  // Looked up at the tap. Without an address the 'reward' document opens inside the app.
  const url = rewardsTermsUrl();
  return url ? WebViewRoutes.pushWebView({ url }) : SettingsRoutes.pushPolicyDetail({ policyTextKey: 'reward' });
};

/**
 * Returns a function because the lists call this helper while they are being built; pushing the
 * page directly would navigate at that moment.
 */
const openWebPage = (url: string) => () => WebViewRoutes.pushWebView({ url });

const openDocument = (policyTextKey: PolicyTextKey) => () => SettingsRoutes.pushPolicyDetail({ policyTextKey });

/**
 * The text is fetched and filled inside the inner function, at the tap. It comes from the global
 * documents, not the brand's, and its id is a plain string, so the compiler does not catch a
 * misspelt one.
 */
const openPublicDocument = (title: string, id: string) => () =>
  TermsRoutes.pushTermsDetails({ title, html: fillPolicy(globalLegalDocumentHtml(id)) });

/**
 * A function instead of a constant, so that environment and brand are read when a list is built
 * and not when the module loads.
 */
const financialPrivacyUrl = () =>
  `${EnvironmentEndpoints.apiBaseUrl}/${CurrentBrand.publicSiteName}/common/privacy/FinancialPrivacy.xhtml`;

const doNotSellUrl = () => `${EnvironmentEndpoints.publicSiteBaseUrl}/consumer-privacy`;
