import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { PromoPlansPage } from './PromoPlansPage';

const sandbox = startSandbox();

it('takes the banner away that has been read when a link to the statement is followed', async () => {
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
  await startWithEmptyPages('/home', '/home/promo-plans');
  render(
    <AppFrame>
      <OverlayHost>
        <PromoPlansPage />
      </OverlayHost>
    </AppFrame>,
  );
  const banners = controllerOf(AlertBannerManager);
  const now = Date.now();

  for (const text of ['promoPlansExpirationDialoghtml', 'reviewPromotionalPlanDescriptionhtml']) {
    banners.addAlert({ alertTitle: text });
    fireEvent.press(within(await screen.findByTestId(text)).getByText('statement'));
    expect(banners.alerts).toEqual([]);
    // Sooner it would count as the same tap.
    jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
  }
});
