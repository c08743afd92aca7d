/*
 * Assembles the settings menu as four groups of link entries for the component that draws them.
 * Nothing is kept between calls: capabilities, account settings and controllers are read anew, so
 * labels, the unread count and the isOffered flags hold for the moment of the call. Entries that
 * do not apply stay in the list with isOffered false, to be filtered out by whoever shows them. A
 * tap runs the entry's open function, which for some entries also reports to analytics.
 */
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { ConsentManager } from '@/analytics/consent/ConsentManager';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import type { LinkListEntry } from '@/components/lists/LinkList';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { CardLockController } from '@/features/card-services/controllers/CardLockController';
import { openCardLock } from '@/features/card-services/controllers/openCardLock';
import { openReplaceCard } from '@/features/card-services/controllers/openReplaceCard';
import { openBalanceTransferOffer } from '@/features/credit-offers/controllers/openBalanceTransferOffer';
import { openCreditLimitIncrease } from '@/features/credit-offers/controllers/openCreditLimitIncrease';
import { fillVantelLabel } from '@/features/enrolments/controllers/fillVantelLabel';
import { accountVantelPageTexts } from '@/features/enrolments/texts/accountVantelPageTexts';
import { openPaymentInfo } from '@/features/payments/controllers/openPaymentInfo';
import { openPromoPlansFromHome } from '@/features/promo-plans/controllers/openPromoPlansFromHome';
import { AccountVantelRoutes } from '@/navigation/destinations/AccountVantelRoutes';
import { AlertsRoutes } from '@/navigation/destinations/AlertsRoutes';
import { HelpRoutes } from '@/navigation/destinations/HelpRoutes';
import { PaperlessRoutes } from '@/navigation/destinations/PaperlessRoutes';
import { SecureMessageRoutes } from '@/navigation/destinations/SecureMessageRoutes';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { UsernamePasswordRoutes } from '@/navigation/destinations/UsernamePasswordRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import {
  alertsTitle,
  cardDesignTitle,
  paperlessTitle,
  profileTitle,
  settingsMenuTexts as texts,
} from '../texts/settingsMenuTexts';
import { giveFeedback } from './giveFeedback';

export interface SettingsMenuGroup {
  /**
   * Missing for the first group, which is then drawn without a heading.
   */
  title?: string;
  /**
   * Its length is not the number of visible links, as entries that are not offered are included;
   * offeredOf() sorts them out.
   */
  entries: LinkListEntry[];
}

/** All that the account offers, in the order of the menu. Everything it depends on is known since the sign-in. */
export const settingsMenu = (): SettingsMenuGroup[] => [
  { entries: credentials() },
  { title: texts.accountSettings, entries: accountServices() },
  { title: texts.communications, entries: communications() },
  { title: texts.helpAndFeedback, entries: help() },
];

/**
 * Entries without isOffered are unconditional. The routes are handed over as bare functions, so
 * they must work without being called on SettingsRoutes.
 */
const credentials = (): LinkListEntry[] => [
  {
    label: profileTitle.title,
    spokenLabel: texts.editProfile,
    testID: 'settingEditProfileCTA',
    open: SettingsRoutes.pushProfile,
  },
  {
    label: texts.usernameAndPassword,
    spokenLabel: texts.usernameAndPasswordAccessibility,
    testID: 'settingUsernamePasswordCTA',
    open: UsernamePasswordRoutes.pushUsernameAndPassword,
  },
  {
    isOffered: !controllerOf(AlertBannerManager).androidBiometricDisabled,
    label: texts.biometrics,
    spokenLabel: texts.biometricsAccessibility,
    testID: 'settingBiometricIDCTA',
    open: SettingsRoutes.pushBiometrics,
  },
];

/**
 * Combines three sources: stored client capabilities, the account settings, and flags that
 * AccountDetailsNotifier derives. A new entry belongs at the place where it should appear, since
 * the order here is that of the menu.
 */
function accountServices(): LinkListEntry[] {
  const client = LocalStorageService.readClientCapabilities();
  // Undefined as long as there is no shared data; balance transfers are then not offered.
  const account = controllerOf(SharedDataRepository).value?.accountSettings;
  // helpTopics.ts uses the same two flags for its topics, which keeps the help in step with the
  // menu.
  const { shouldShowAccountVantel, shouldShowPromoPlans } = controllerOf(AccountDetailsNotifier);
  // A submitted transfer counts as much as an offer: with no offers to display and a count of 1
  // this is true, so people can still reach what they have submitted. A missing count is taken as
  // 0.
  const hasBalanceTransfers =
    account?.displayBalanceTransferOffers || (account?.submittedBalanceTransferCount ?? 0) > 0;
  // Capabilities alone do not settle every entry. Card activation and the credit limit increase
  // are also withheld from terminated clients, and card design also needs the 'image' indicator.
  // The card lock takes its label from its controller, whereas its spoken label is a fixed text.
  return [
    {
      label: texts.paymentInfo,
      spokenLabel: texts.paymentInfoAccessibility,
      testID: 'settingPaymentCTA',
      open: openPaymentInfo,
    },
    {
      isOffered: shouldShowAccountVantel,
      label: fillVantelLabel(accountVantelPageTexts.title),
      testID: 'settingActionCTAKeyAccountVantel',
      open: AccountVantelRoutes.pushAccountVantelPro,
    },
    {
      isOffered: client.enableClientCardActivation && !client.isTerminatedClient,
      label: texts.activateCard,
      spokenLabel: texts.activateCardAccessibility,
      testID: 'settingActivateCardCTA',
      open: tracked('Activation Started', SettingsRoutes.pushCardActivation),
    },
    {
      isOffered: client.enableMyAlerts,
      label: alertsTitle.title,
      spokenLabel: alertsTitle.titleAccessibility,
      testID: 'cardAlertsManageAlertsButton',
      open: AlertsRoutes.pushManageAlerts,
    },
    {
      isOffered: client.derivedCardLockUnlockEnabled,
      label: controllerOf(CardLockController).lockUnlockTitle,
      spokenLabel: texts.cardLock,
      testID: 'settingCardLockCTA',
      open: openCardLock,
    },
    {
      isOffered: client.enableReplaceCard,
      label: texts.replaceCard,
      open: openReplaceCard,
    },
    {
      isOffered: shouldShowPromoPlans,
      label: texts.promotionalPlans,
      testID: 'settingPromotionalPlans',
      open: openPromoPlansFromHome,
    },
    {
      isOffered: client.isCreditLimitUpdateAllowed && !client.isTerminatedClient,
      label: texts.creditLimitIncrease,
      spokenLabel: texts.creditLimitIncreaseAccessibility,
      open: openCreditLimitIncrease,
    },
    {
      isOffered: !!account?.isBalanceTransferEnabled && hasBalanceTransfers,
      label: texts.balanceTransfer,
      spokenLabel: texts.spokenBalanceTransfer,
      testID: 'settingActionTextBalanceTransfer',
      // Wrapped in a function because it needs an argument; calling it directly would open the
      // offer while the menu is being built.
      open: () => openBalanceTransferOffer('Account Setting'),
    },
    {
      isOffered: client.enableAddAuthBuyer,
      label: texts.authorizedBuyers,
      spokenLabel: texts.authorizedBuyersAccessibility,
      testID: 'settingAuthBuyersCTA',
      open: SettingsRoutes.pushAuthorizedBuyers,
    },
    {
      label: texts.privacyPreferences,
      spokenLabel: texts.privacyPreferencesAccessibility,
      testID: 'oneTrustPreferenceCTA',
      open: ConsentManager.showPreferenceCenter,
    },
    {
      isOffered: client.enableCardImagePersonalization && client.divtooCardimInd === 'image',
      label: cardDesignTitle.title,
      testID: 'cardDesignCTA',
      open: tracked('Account Settings Navigation Card Design Click', SettingsRoutes.pushCardDesign),
    },
  ];
}

/**
 * The unread count is copied into the entry, so a new count shows only when the menu is built
 * again. The menu component does that by calling settingsMenu() in an observer.
 */
const communications = (): LinkListEntry[] => [
  {
    label: texts.secureMessages,
    spokenLabel: texts.secureMessagesAccessibility,
    testID: 'secureMessageCenterCTA',
    unreadCount: controllerOf(BottomBarController).unreadMessageCount,
    open: SecureMessageRoutes.goToSecureMessageCenter,
  },
  {
    label: paperlessTitle.title,
    spokenLabel: paperlessTitle.titleAccessibility,
    testID: 'settingPaperlessCTA',
    open: PaperlessRoutes.open,
  },
];

/**
 * giveFeedback runs asynchronously and shows its own dialog when the survey does not open, so the
 * entry needs no handling for that.
 */
const help = (): LinkListEntry[] => [
  { label: texts.help, spokenLabel: texts.helpAccessibility, testID: 'settingHelpCTA', open: HelpRoutes.pushHelp },
  {
    label: texts.feedback,
    spokenLabel: texts.feedbackAccessibility,
    testID: 'settingFeedbackCTA',
    open: giveFeedback,
  },
];

/**
 * Wraps an open function so that the tap is reported first. Both steps sit in the returned
 * function: reporting outside it would count an action each time the menu is built, without any
 * tap.
 */
const tracked = (action: string, open: () => unknown) => () => {
  AdobeAnalyticsServices.adobeTrackAction('Account Setting', action, { loggedIn: true });
  // Hands on whatever the wrapped function returns, such as a promise, so a tracked entry behaves
  // towards its caller like an untracked one.
  return open();
};
