import { showToolTip } from '@/components/tool-tips/showToolTip';
import { clientVariables } from '@/content/clientVariables';
import { TopicName } from '@/content/documents/FaqItem';
import { pageTexts, text } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import hosts from '@/core/environment/hosts.json';
import { entryOf } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { showAmountExplanation } from '@/features/automatic-payments/components/showAmountExplanation';
import { showCardAlertsTermsDialog } from '@/features/card-services/components/showCardAlertsTermsDialog';
import { alertPhone } from '@/features/card-services/controllers/alertContacts';
import { openCardLock } from '@/features/card-services/controllers/openCardLock';
import { openReplaceCard } from '@/features/card-services/controllers/openReplaceCard';
import { wrongAddressTexts } from '@/features/card-services/texts/replaceCardTexts';
import { showBalanceTransferTerms } from '@/features/credit-offers/components/showBalanceTransferTerms';
import { openBalanceTransferOffer } from '@/features/credit-offers/controllers/openBalanceTransferOffer';
import { followCreditLimitLink } from '@/features/credit-offers/controllers/openCreditLimitIncrease';
import { showEecaTerms } from '@/features/enrolments/components/showEecaTerms';
import {
  emailAccountVantelTermsFromPage,
  emailTermsLink,
} from '@/features/enrolments/controllers/emailAccountVantelTerms';
import { emailEecaFromPage } from '@/features/enrolments/controllers/emailEeca';
import { openEeca } from '@/features/enrolments/controllers/signInPrompts';
import { startAutoPayFlow } from '@/features/payments/controllers/startAutoPayFlow';
import { openHelpTopic } from '@/features/settings/controllers/helpTopics';
import { BrandRoutes } from '@/navigation/destinations/BrandRoutes';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { tabOf } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { showSwitchAccountDialog } from '@/navigation/shell/showSwitchAccountDialog';
import { routes } from '../pages';

const texts = pageTexts('loginPage', {
  cardActivationUrl: text('card-activation-url', `${hosts.publicSite.prod}/activate`),
});

const topicPath = '/settings/faq-ask-help/faqs-help-topic-detail';

const bar = () => controllerOf(BottomBarController);

const openPage = async (address: string) => {
  if (address.startsWith('/payment') && !(await bar().ensurePaymentTermsAccepted())) return;
  // A link may stand on the very page to which it leads.
  if (router.location !== address) await router.push(address);
};

/** `topic` is the title of the help topic whose answer holds the link. */
export type LinkAction = (topic?: string) => unknown;

/**
 * What the links in the bank's texts lead to. Most use names of pages that are older than this app: those stand for one
 * of our addresses. An address opens its page unless it has something else to do here. Pages are pushed, so that the way
 * back leads to the text.
 */
type PageLinks = Record<string, string | LinkAction>;

const stay = () => undefined;

/** For everybody. */
const publicLinks: PageLinks = {
  // These lead on to the sign-in page, which closes the account.
  '/': stay,
  '/onboarding': stay,
  '/eula': stay,
  '/brand-selector-intro': stay,

  '/ForgotUsernamePage': '/forgot-username-or-password',
  '/forgot-username-or-password': RecoveryRoutes.goForgotUsername,
  '/ForgotPasswordPage': RecoveryRoutes.goForgotPassword,
  '/BrandSelectionScreen': '/brand-selection',
  '/NewCardActivationPage': '/card-activation',
  '/PolicyNTerms': '/terms-and-conditions',
  '/TermsAndConditions': '/terms-and-conditions',
  '/customer_care_number': '/customer-care-number',
  '/customer-care-number': () => ExternalLinkLauncher.openLink(`tel:${clientVariables().clientCsPhone}`),
};

/** For those who have signed in. */
export const pageLinks: PageLinks = {
  ...publicLinks,
  '/brand-selection': async () => {
    if (await showSwitchAccountDialog()) await BrandRoutes.pushBrandSelection();
  },

  '/Dashboard': '/home',
  '/DashboardPage': '/home',

  '/PaymentAmountOptions': '/payment',
  '/BillPayAgreementDialog': '/payment',
  // There is no source to choose before there is an amount.
  '/PaymentSource': '/payment',
  '/payment-source': '/payment',
  '/PaymentInfo': '/payment/payment-info',
  '/PaymentActivity': '/payment/payment-info/payment-activity',
  '/home/payment-activity': '/PaymentActivity',
  '/auto-pay-source': '/manage-automatic-payment',
  '/payment/manage-automatic-payment': '/manage-automatic-payment',
  '/settings/manage-automatic-payment': '/manage-automatic-payment',
  '/manage-automatic-payment': () => startAutoPayFlow('FAQ Page'),
  '/learn_more': '/learn-more',
  '/learn-more': showAmountExplanation,

  '/Transactions': '/transactions',
  '/transactions': '/home/transaction-and-statement',
  '/Statements': '/statements',
  '/statements': () => HomeRoutes.pushTransactionsAndStatements({ openStatements: true }),
  '/TransactionNStatement': topic => {
    const isAboutPayments = !topic || topic === TopicName.Payments || topic === TopicName.PromoPlans;
    return HomeRoutes.pushTransactionsAndStatements({ openStatements: !isAboutPayments });
  },

  '/RewardsPage': '/rewards',
  '/RewardRedeemPageMain': '/rewards',
  '/rewards/reward-redeem': '/rewards',
  '/rewards': () => openPage(bar().tabs.includes('rewards') ? '/rewards' : '/home'),
  '/RecentRewardActivityMain': '/rewards/recent-reward-activity',
  '/RewardsTransaction': '/rewards-transaction',
  '/rewards-transaction': '/TransactionNStatement',

  '/EditYourProfile': '/settings/profile',
  '/EditYourEmail': '/settings/profile/edit-email',
  '/EditYourIncome': '/settings/profile/edit-income',
  // Nothing can be sent to people without an address or mobile number: they enter it first.
  '/EmailConfirmation': () =>
    openPage(`/settings/profile/edit-email${controllerOf(SharedDataRepository).value?.email ? '/confirmation' : ''}`),
  '/PhoneConfirmation': () => openPage(`/settings/profile/edit-phone-number${alertPhone() ? '/confirmation' : ''}`),
  '/Settings': `${topicPath}/biometrics`,

  '/AccountVantelMain': '/settings/account-vantel-pro',
  [emailTermsLink]: emailAccountVantelTermsFromPage,
  '/PaperlessEnrollmentPage': '/settings/paperless',
  '/EecaTermsDialog': '/eeca-paperless',
  '/EECAPaperless': '/eeca-paperless',
  '/eeca-paperless': openEeca,
  '/EecaTermsDialogTryAgain': '/eeca-paperless-try-again',
  '/EECAPaperlessTryAgain': '/eeca-paperless-try-again',
  '/eeca-paperless-try-again': emailEecaFromPage,
  '/EecaTermsDialogAccountSettings': () => showEecaTerms('email'),
  [`${topicPath}/eeca-terms-dialog-account-settings`]: '/EecaTermsDialogAccountSettings',
  '/EECAAgreementFaq': '/EecaTermsDialogAccountSettings',
  '/AuthBuyers': '/settings/authorized-buyers',
  '/CreditLimitIncrease': '/settings/credit-limit-increase',
  '/settings/credit-limit-increase': followCreditLimitLink,
  '/balance-transfer-offer': '/settings/balance-transfer/offer-info',
  '/settings/balance-transfer/offer-info': () => openBalanceTransferOffer(),
  '/balance-transfer-terms': showBalanceTransferTerms,

  'lock-and-unlock-cards': '/settings/lock-and-unlock-cards',
  '/settings/lock-and-unlock-cards': openCardLock,
  '/replace-card': '/settings/replace-card/replace-card-main',
  '/settings/replace-card/replace-card-main': openReplaceCard,
  '/MobileDigitalWalletPage': '/settings/mobile-digital-wallet',
  '/NewCardActivationScreenAS': '/settings/card-activation',
  '/card-activation': () => ExternalLinkLauncher.openLink(texts.cardActivationUrl),
  '/AlertsTermsAndConditions': '/alerts-terms-and-conditions',
  '/alerts-terms-and-conditions': showCardAlertsTermsDialog,

  '/SmcMain': '/settings/secure-message-center',
  '/SmcCompose': '/settings/secure-message-center/new-message',
  '/settings/secure-message-center/message': '/settings/secure-message-center',
  '/contact-us': () =>
    showToolTip({ title: wrongAddressTexts.title, message: ContentPlaceholders.fill(wrongAddressTexts.message) }),

  '/FAQs': topicPath,
  '/TopicDetailPage': topicPath,
  [topicPath]: openHelpTopic,
  '/AlertsFAQ': () => openHelpTopic(TopicName.Alerts),
  'faqs-detail': () => openHelpTopic(TopicName.AuthorizedBuyers),
  '/replace-card-faq': `${topicPath}/replace-card-faq`,
  [`${topicPath}/replace-card-faq`]: () => openHelpTopic(TopicName.ReplaceCard),
  '/FaqsDetailPage': '/settings/faq-ask-help/faqs-detail',
  '/settings/faq-ask-help/faqs-detail': '/settings/faq-ask-help',

  '/PolicyNTerms': '/settings/privacy-policies-terms',
  '/PolicyDetailPage': '/settings/policy-detail',
  '/settings/privacy-policies-terms/policy-detail': '/settings/privacy-policies-terms',
  '/settings/policy-detail': () => SettingsRoutes.pushPolicyDetail({ policyTextKey: 'reward' }),
};

/** What opens the page that a link names, "/PaymentInfo.html"; undefined for what is no page of ours. */
export function actionOfLink(href: string): LinkAction | undefined {
  const address = href.replaceAll('.html', '');
  const links = session.isOpen ? pageLinks : publicLinks;
  const link = entryOf(links, address);
  if (typeof link === 'string') return actionOfLink(link);
  const isPage = routes.some(
    route => route.path === address && !route.needsExtra && (session.isOpen || tabOf(route) === undefined),
  );
  return link ?? (isPage ? () => openPage(address) : undefined);
}
