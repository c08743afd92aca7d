/*
 * Maps the paths of the card services to their pages, as one table for the router. The pages are
 * given as functions that return a component, so the table itself renders nothing. Entries with
 * needsExtra lead to pages that work on arguments handed over by whoever opens them, and one entry
 * also has a step to run beforehand.
 */
import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { AccountAlertsPage } from './screens/AccountAlertsPage';
import { AdditionalCardActivationPage } from './screens/AdditionalCardActivationPage';
import { AlertHistoryPage } from './screens/AlertHistoryPage';
import { CardActivationPage } from './screens/CardActivationPage';
import { CardAlertsUpdatePage } from './screens/CardAlertsUpdatePage';
import { CardDesignPage } from './screens/CardDesignPage';
import { DeclinedTransactionsPage } from './screens/DeclinedTransactionsPage';
import { DigitalWalletPage } from './screens/DigitalWalletPage';
import { LockUnlockCardsPage } from './screens/LockUnlockCardsPage';
import { ManageAlertsPage } from './screens/ManageAlertsPage';
import { ReplaceCardConfirmationPage } from './screens/ReplaceCardConfirmationPage';
import { ReplaceCardMainPage } from './screens/ReplaceCardMainPage';
import { ReplaceCardMultiTrackerPage } from './screens/ReplaceCardMultiTrackerPage';
import { ReplaceCardSuccessPage } from './screens/ReplaceCardSuccessPage';
import { ReplaceCardTrackDetailsPage } from './screens/ReplaceCardTrackDetailsPage';
import { SettingsAdditionalCardActivationPage } from './screens/SettingsAdditionalCardActivationPage';
import { SettingsCardActivationPage } from './screens/SettingsCardActivationPage';

/**
 * The paths marked needsExtra are also the keys of cardServicesExtras, spelled the same way.
 * Nothing in the types ties the two together, so a renamed path has to change in both places.
 */
export const cardServicesRoutes: Route[] = [
  { path: '/card-activation', page: () => CardActivationPage },
  { path: '/card-activation/additional-card-activation', page: () => AdditionalCardActivationPage, needsExtra: true },
  { path: '/settings/card-activation', page: () => SettingsCardActivationPage },
  {
    path: '/settings/card-activation/additional-card-activation',
    // Another page than the one at the path without '/settings', though the sample arguments for
    // both are one and the same object.
    page: () => SettingsAdditionalCardActivationPage,
    needsExtra: true,
  },
  { path: '/settings/faq-ask-help/faqs-help-topic-detail/card-activation', page: () => SettingsCardActivationPage },
  { path: '/settings/lock-and-unlock-cards', page: () => LockUnlockCardsPage },
  { path: '/home/decline-transaction-history', page: () => DeclinedTransactionsPage },
  { path: '/settings/mobile-digital-wallet', page: () => DigitalWalletPage, coversTabs: true },
  { path: '/settings/alerts', page: () => ManageAlertsPage },
  { path: '/settings/alerts/account', page: () => AccountAlertsPage },
  {
    path: '/settings/alerts/account/update',
    // The page takes type and preferences out of its extra while rendering, so it cannot be shown
    // without one.
    page: () => CardAlertsUpdatePage,
    needsExtra: true,
    // Wrapped in a function so that the words are asked for when the route is prepared, not when
    // this table is loaded.
    prepare: () => showTodaysWords('textAlerts'),
  },
  { path: '/settings/alerts/history', page: () => AlertHistoryPage },
  { path: '/settings/card-design', page: () => CardDesignPage },
  { path: '/settings/replace-card/replace-card-main', page: () => ReplaceCardMainPage },
  {
    path: '/settings/replace-card/replace-card-main/confirmation',
    // The sample extra for this page holds the card and the reason; the success page gets the
    // reason again, with isAnotherAllowed in place of the card.
    page: () => ReplaceCardConfirmationPage,
    needsExtra: true,
  },
  { path: '/settings/replace-card/success', page: () => ReplaceCardSuccessPage, needsExtra: true },
  { path: '/settings/replace-card/multi-tracker', page: () => ReplaceCardMultiTrackerPage },
  { path: '/settings/replace-card/track-details', page: () => ReplaceCardTrackDetailsPage },
];
