import { observable, runInAction } from 'mobx';
import { publicAlerts } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { startSandbox } from '../../../sandbox/startSandbox';
import { AlertBannerManager, SecureAlert } from './AlertBannerManager';

const sandbox = startSandbox();

const titles = (banners: AlertBannerManager) => banners.alerts.map(({ alertTitle }) => alertTitle);

it('lets banners without an id take each other’s place, and keeps what asks for something at once', () => {
  const banners = new AlertBannerManager();
  banners.addAlert({ alertTitle: 'Saved' });
  banners.addAlert({ alertId: 'past-due', alertTitle: 'Past due', alertType: 'immediateActionRequiredAlert' });
  banners.addAlert({ alertTitle: 'Sent', page: 'secureHomePage' });
  expect(titles(banners)).toEqual(['Sent', 'Past due']);

  banners.removeAlertsOfPage('secureHomePage');
  banners.removeFirstDismissible();
  expect(titles(banners)).toEqual(['Past due']);
});

it('tells once what the bank has a banner for, too, also when that comes later', () => {
  const reminder = SecureAlert.decode({ alertId: 'reminder', alertTitle: 'Our terms have changed' });
  const now = observable.box<SecureAlert[]>([], { deep: false });
  const banners = new AlertBannerManager();
  banners.followAccount(() => now.get());

  banners.addAlert({ alertId: 'reminder', alertTitle: 'We’ll ask again' });
  runInAction(() => now.set([reminder]));
  expect(titles(banners)).toEqual(['We’ll ask again']);

  banners.removeFirstDismissible();
  expect(titles(banners)).toEqual([]);
});

it('takes one banner away for however many quick taps', () => {
  const banners = new AlertBannerManager();
  for (const alertId of ['second', 'first']) banners.addAlert({ alertId, alertTitle: alertId });

  banners.removeFirstDismissible();
  banners.removeFirstDismissible();

  expect(titles(banners)).toEqual(['second']);
});

it('shows what the bank has to say for as long as it is true, without what was closed', () => {
  const [offer, income, address] = ['Offer', 'Income', 'Address'].map(alertTitle =>
    SecureAlert.decode({ alertTitle, alertType: alertTitle === 'Offer' ? 'balance-transfer-eligible' : '' }),
  );
  const now = observable.box([offer, income, address], { deep: false });
  const banners = new AlertBannerManager();
  banners.followAccount(() => now.get());
  banners.setExpanded(true);

  banners.removeAlert(banners.alerts[1]);
  expect(titles(banners)).toEqual(['Offer', 'Address']);
  expect(banners.expanded).toBe(true);

  // An offer stays until it is closed itself, and keeps those below it from being read.
  banners.removeFirstDismissible();
  expect(titles(banners)).toEqual(['Offer', 'Address']);
  banners.removeAlert(banners.alerts[0]);
  expect(banners.expanded).toBe(false);
  banners.removeFirstDismissible();
  expect(titles(banners)).toEqual([]);

  runInAction(() => now.set([]));
  expect(banners.alerts).toEqual([]);
});

it('hears at once that the bank closes or opens the app, and keeps other banners as they are', async () => {
  const banners = new AlertBannerManager();
  const tell = async (...alerts: object[]) => {
    const { pathname } = new URL(ContentPaths.publicAlertsUrl);
    await sandbox.answer({ path: pathname, body: { data: { alertListByPath: { item: { alerts } } } } });
    await publicAlerts.fetch();
  };

  const closed = ['Back at five', 'Back at six'].map(alertTitle => ({ alertTitle, alertType: 'disable-mobile' }));
  await tell(...closed, { alertTitle: 'New hours' });
  expect(banners.closingNotice?.alertTitle).toBe('Back at six');
  expect(titles(banners)).toEqual([]);

  banners.loadPublicAlerts();
  await tell();
  expect(banners.closingNotice).toBeUndefined();
  expect(titles(banners)).toEqual(['New hours']);
});
