import { AlertBannerManager } from './AlertBannerManager';

it('lets banners without an id take each other’s place, and keeps what asks for something at once', () => {
  const banners = new AlertBannerManager();
  banners.addAlert({ alertTitle: 'Saved' });
  banners.addAlert({ alertId: 'past-due', alertTitle: 'Past due', alertType: 'immediateActionRequiredAlert' });
  banners.addAlert({ alertTitle: 'Sent', page: 'secureHomePage' });
  expect(banners.alerts.map(({ alertTitle }) => alertTitle)).toEqual(['Sent', 'Past due']);

  banners.removeAlertsOfPage('secureHomePage');
  banners.removeFirstDismissible();
  expect(banners.alerts.map(({ alertTitle }) => alertTitle)).toEqual(['Past due']);
});
