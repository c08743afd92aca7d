import { computed, untracked } from 'mobx';
import { readAlerts, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { clientVariables } from '@/content/clientVariables';
import { secureAlerts } from '@/content/contentLists';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSettings } from '@/core/models/AccountSettings';
import type { AccountVantelType } from '@/core/models/ClientCapabilities';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';

/**
 * What the editors have written. New banners wait for the next page: one that came or went by itself would move the page
 * on show below somebody's finger.
 */
const written = computed(
  () => {
    const read = () => ({
      definitions: readAlerts(secureAlerts.value),
      suppressDays: clientVariables().accountVantelBannerSuppressDays ?? 0,
    });
    return session.isOpen && router.location ? untracked(read) : read();
  },
  { keepAlive: true },
);

type Rule = (account: AccountSettings) => boolean;

const needsPhone: Rule = account => account.isHomePhoneProfilePromptEnabled || account.isMobileProfilePromptEnabled;

/** Asks how the bank can reach somebody. It comes before all others. */
const contactRules: Record<string, Rule> = {
  'confirm-alerts-your---contact-phone-number': needsPhone,
  'confirm-alerts-your—email-info': account => !needsPhone(account) && !account.isEmailConfirmed,
};

/** For which accounts each of the bank's banners is. What they say, and in which order, stands in the content. */
const rules: Record<string, Rule> = {
  ...contactRules,
  'edit-your-income': account => account.isStatedIncomeProfilePromptEnabled,
  'bad-bank-account': account => account.isBadACHOnFile,
  'bad-bank-account---automatic-payments-canceled': account => account.getAutoPayCancelledReason === 'PRE',
  'compromised-account---sending-new-card': account => account.isAlertAccountCompromised,
  'derogatory-status---automatic-payments-canceled': account => account.getAutoPayCancelledReason === 'DRG',
  'invalid-bank-routing-number-061000146': account => account.isBadACHUsedForPayment,
  'invalid-email-address---bounced-emails': account => account.isAlertU2Status,
  'invalid-email-address---paper-statement-mailed': account => account.isAlertMailSystemError,
  'invalid-mailing-address---returned-mail': account => account.isAlertMailReturned,
  'pay-by-text-disabled---bad-bank-account': account => account.isAlertTSUpdateCheckingAccount,
  'pay-by-text-disabled---bpa-acceptance-needed': account => account.isAlertTSBadBPA,
  'pay-by-text-disabled---no-checking-account-on-file': account => account.isAlertTSNoBankAccounts,
  'balance-transfer-eligible-alert': account =>
    account.isBalanceTransferEnabled && account.displayBalanceTransferOffers,
  'payment-is-60-days-past-due---ca2-account': account => account.isAccountPastDue,
  'text-services-disabled---confirm-contact-information': account => account.isAlertTSConfirmContact,
  'text-services-disabled---update-email-address': account => account.isAlertTSBadEmail,
  'text-services-disabled---update-mobile-number': account => account.isAlertTSUpdateMobile,
  'eeca-enrollment--status-alert': account => !account.displayEecaNag && account.eecaEnrollmentStatus === 'R',
  'card-alerts-confirm-contact-information': account => account.isAlertContactsUnconfirmedAlertsOpted,
  'account-vantel-not-protect-alert-pro': () => isUnprotected('pro'),
  'account-vantel-not-protect-alert-hard': () => isUnprotected('hard'),
  'account-vantel-not-protect-alert-soft': () => isUnprotected('soft'),
  'rewards-api-failure-alert': () => details().rewardsApiFailure && isWhereRewardsShow(),
};

const details = () => controllerOf(AccountDetailsNotifier);

const isWhereRewardsShow = () => ['home', 'rewards'].includes(controllerOf(BottomBarController).currentTab);

/** Says so for some days after payment protection was offered. */
function isUnprotected(type: AccountVantelType): boolean {
  const { accountVantelType, wasAccountVantelPromptShown } = details();
  const lastDay = LocalStorageService.accountVantelProtectedDate + written.get().suppressDays * 86_400_000;
  const isRecent = Date.now() <= lastDay;
  return accountVantelType === type && wasAccountVantelPromptShown && isRecent;
}

/** The bank's banners that are true of the account now, the most important first. */
export function alertsOfAccount(): readonly SecureAlert[] {
  const accountSettings = controllerOf(SharedDataRepository).value?.accountSettings;
  if (!accountSettings) return [];
  const accountSummary = controllerOf(AccountSummaryCache).value;

  const { definitions } = written.get();
  const alerts = definitions.filter(
    ({ alertId }, index, all) =>
      Object.hasOwn(rules, alertId) &&
      rules[alertId](accountSettings) &&
      all.findIndex(other => other.alertId === alertId) === index,
  );
  const isAboutContact = ({ alertId }: SecureAlert) => Object.hasOwn(contactRules, alertId);
  return [...alerts.filter(isAboutContact), ...alerts.filter(alert => !isAboutContact(alert))].map(alert => ({
    ...alert,
    // Of whatever type the editors have made them.
    dismissible: isAboutContact(alert) || alert.alertId === 'rewards-api-failure-alert',
    alertTitle: fillText(alert.alertTitle ?? '', { accountVantelType: details().accountVantelTypeLabel }),
    content: ContentPlaceholders.fill(alert.content ?? '', { accountSettings, accountSummary }),
  }));
}
