import { observable, runInAction } from 'mobx';
import { AlertBannerManager, SecureAlert } from './AlertBannerManager';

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

  // An offer stays until it is closed itself.
  banners.removeFirstDismissible();
  expect(titles(banners)).toEqual(['Offer']);
  expect(banners.expanded).toBe(false);

  runInAction(() => now.set([]));
  expect(banners.alerts).toEqual([]);
});
