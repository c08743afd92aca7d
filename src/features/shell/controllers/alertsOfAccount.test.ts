import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { secureAlerts } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSettings } from '@/core/models/AccountSettings';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startPayment } from '@/features/payments/controllers/startPayment';
import { BottomBarController, type BottomNavigationOption } from '@/navigation/shell/BottomBarController';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { accountAlerts } from '../../../../sandbox/content/accountAlerts';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { alertsOfAccount } from './alertsOfAccount';

const sandbox = startSandbox();

const day = 86_400_000;

function idsFor(accountSettings: object) {
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings }));
  return alertsOfAccount().map(({ alertId }) => alertId);
}

beforeEach(() => secureAlerts.fetch());

it('has an account for each of the bank’s banners', () => {
  const everything = Object.fromEntries(Object.keys(AccountSettings.empty).map(name => [name, true]));
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ rewardsCallStatus: false }));
  LocalStorageService.setEnrollAccountVantelShown();
  LocalStorageService.setAccountVantelProtectedDate(Date.now() - 4 * day);

  const shown = ['pro', 'hard', 'soft'].flatMap(accountVantelType => {
    LocalStorageService.saveClientProperties({
      accountVantelType: [accountVantelType],
      doesClientAllowAccountVantel: true,
      isRewardsEnabled: true,
      displayRewardsAmount: true,
    });
    return [
      ...idsFor({ ...everything, getAutoPayCancelledReason: 'PRE' }),
      ...idsFor({ getAutoPayCancelledReason: 'DRG', eecaEnrollmentStatus: 'R' }),
    ];
  });

  expect(accountAlerts.filter(({ alertId }) => !shown.includes(alertId))).toEqual([]);
  LocalStorageService.setAccountVantelProtectedDate(Date.now() - 6 * day);
  expect(idsFor(everything)).not.toContain('account-vantel-not-protect-alert-soft');
});

it('changes no banners on the page on show, unless the account changes', async () => {
  await startWithEmptyPages('/home', '/payment');
  const account = { isEmailConfirmed: true, isBPATermsAgreed: true, isAccountPastDue: true };
  session.open();
  expect(idsFor(account)).toEqual(['payment-is-60-days-past-due---ca2-account']);

  const alerts = ['edit-your-income', 'bad-bank-account'].map(alertId => ({ alertId }));
  const path = new URL(ContentPaths.secureAlertsUrl).pathname;
  await sandbox.answer({ path, body: { data: { alertListByPath: { item: { alerts } } } } });
  await secureAlerts.fetch();

  expect(idsFor({ ...account, isBadACHOnFile: true })).toEqual([
    'payment-is-60-days-past-due---ca2-account',
    'bad-bank-account',
  ]);
  await controllerOf(BottomBarController).selectTab('payment');
  expect(idsFor({ ...account, isBadACHOnFile: true })).toEqual(['bad-bank-account']);
});

it('asks first how to reach somebody, then keeps the bank’s order', () => {
  const account = { isStatedIncomeProfilePromptEnabled: true, isAccountPastDue: true };

  expect(idsFor(account)).toEqual([
    'confirm-alerts-your—email-info',
    'payment-is-60-days-past-due---ca2-account',
    'edit-your-income',
  ]);
  expect(idsFor({ ...account, isEmailConfirmed: true })).toHaveLength(2);
});

it('doubts the rewards only where they are shown, and "Pay" takes away no other banner', async () => {
  await startWithEmptyPages('/home', '/payment', '/rewards');
  LocalStorageService.saveClientProperties({ isRewardsEnabled: true, displayRewardsAmount: true });
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ rewardsCallStatus: false }));
  idsFor({ isEmailConfirmed: true, isBPATermsAgreed: true, isStatedIncomeProfilePromptEnabled: true });
  const banners = controllerOf(AlertBannerManager);
  banners.followAccount(alertsOfAccount);
  const shownIn = async (tab: BottomNavigationOption) => {
    await controllerOf(BottomBarController).selectTab(tab);
    return banners.alerts.map(({ alertId }) => alertId);
  };

  expect(await shownIn('payment')).toEqual(['edit-your-income']);
  expect(await shownIn('rewards')).toEqual(['rewards-api-failure-alert', 'edit-your-income']);
  expect(await shownIn('home')).toEqual(['rewards-api-failure-alert', 'edit-your-income']);
  await startPayment();
  expect(await shownIn('home')).toEqual(['edit-your-income']);
});
