import { clientVariables } from '@/content/clientVariables';
import { pageTexts, text } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { entryOf } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { openPaymentInfo } from '@/features/payments/controllers/openPaymentInfo';
import { AccountVantelRoutes } from '@/navigation/destinations/AccountVantelRoutes';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { routes } from '../pages';

const texts = pageTexts('loginPage', {
  cardActivationUrl: text('card-activation-url', 'https://www.tesselfinancial.example/activate'),
});

const bar = () => controllerOf(BottomBarController);

/**
 * What the links in the bank's texts lead to. Most use names of pages that are older than this app: those stand for one
 * of our addresses. An address opens its page unless it has something else to do here.
 */
export const pageLinks: Record<string, string | (() => unknown)> = {
  '/Dashboard': '/home',
  '/DashboardPage': '/home',
  '/home': () => bar().selectTab('home'),

  '/PaymentAmountOptions': '/payment',
  '/BillPayAgreementDialog': '/payment',
  // There is no source to choose before there is an amount.
  '/PaymentSource': '/payment',
  '/payment-source': '/payment',
  '/payment': () => bar().selectTab('payment'),
  '/PaymentInfo': '/payment/payment-info',
  '/payment/payment-info': openPaymentInfo,
  '/PaymentActivity': async () => {
    const summary = await controllerOf(AccountSummaryCache).get();
    if (!summary.isRight() || !(await bar().ensurePaymentTermsAccepted())) return;
    await PaymentInfoRoutes.pushPaymentActivity({ activity: { summary: summary.value } });
  },

  '/Transactions': '/home/transaction-and-statement',
  '/transactions': '/home/transaction-and-statement',
  '/TransactionNStatement': '/home/transaction-and-statement',
  '/Statements': '/statements',
  '/statements': () => HomeRoutes.pushTransactionsAndStatements({ openStatements: true }),

  '/RewardsPage': '/rewards',
  '/RewardRedeemPageMain': '/rewards',
  '/rewards/reward-redeem': '/rewards',
  '/rewards': () => bar().selectTab('rewards'),
  '/RecentRewardActivityMain': '/rewards/recent-reward-activity',

  '/settings': () => bar().selectTab('settings'),
  '/EditYourProfile': '/settings/profile',
  '/EditYourEmail': '/settings/profile/edit-email',
  '/EditYourIncome': '/settings/profile/edit-income',
  '/EmailConfirmation': '/settings/profile/edit-email/confirmation',
  '/settings/profile/edit-email/confirmation': () => {
    const email = controllerOf(SharedDataRepository).value?.email ?? '';
    return ProfileRoutes.pushEditEmailConfirmation({ withinFlow: false, email, sendLinkNow: true });
  },
  '/PhoneConfirmation': '/settings/profile/edit-phone-number/confirmation',
  '/settings/profile/edit-phone-number/confirmation': () =>
    ProfileRoutes.pushEditPhoneConfirmation({ withinFlow: false, phoneType: 'mobile' }),

  '/AccountVantelMain': '/settings/account-vantel-pro',
  '/settings/account-vantel-pro': () => AccountVantelRoutes.pushAccountVantelPro({ openedFromLink: true }),
  '/PaperlessEnrollmentPage': '/settings/paperless',
  '/EecaTermsDialog': '/settings/paperless',
  '/EecaTermsDialogTryAgain': '/settings/paperless',
  '/AuthBuyers': '/settings/authorized-buyers',
  '/CreditLimitIncrease': '/settings/credit-limit-increase',
  '/balance-transfer-offer': '/settings/balance-transfer/offer-info',

  '/replace-card': '/settings/replace-card/replace-card-main',
  '/MobileDigitalWalletPage': '/settings/mobile-digital-wallet',
  '/NewCardActivationScreenAS': '/settings/card-activation',
  '/NewCardActivationPage': '/card-activation',
  '/card-activation': () => ExternalLinkLauncher.openLink(texts.cardActivationUrl),

  '/SmcMain': '/settings/secure-message-center',
  '/SmcCompose': '/settings/secure-message-center/new-message',
  '/FAQs': '/settings/faq-ask-help',
  '/learn_more': '/settings/faq-ask-help',
  '/PolicyNTerms': '/settings/privacy-policies-terms',
  '/customer_care_number': () => ExternalLinkLauncher.openLink(`tel:${clientVariables().clientCsPhone}`),
};

/** What opens the page that a link names, "/PaymentInfo.html"; undefined for what is no page of ours. */
export function actionOfLink(href: string): (() => unknown) | undefined {
  const address = href.startsWith('/') ? href.replace(/\.html$/, '') : href;
  const link = entryOf(pageLinks, address);
  if (typeof link === 'string') return actionOfLink(link);
  const isPage = routes.some(({ path, needsExtra }) => path === address && !needsExtra);
  return link ?? (isPage ? () => router.push(address) : undefined);
}
