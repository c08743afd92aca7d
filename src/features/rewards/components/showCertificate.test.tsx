import { act, render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { openCertificate } from '../controllers/openCertificate';
import { RewardCertificate } from '../data/rewardCertificates';

const sandbox = startSandbox();

it('shows the PIN at the till, also when the first answer got lost that says whether the brand has one', async () => {
  await sandbox.signIn('jane_roe');
  const path = `/api/ngac/cm/v1/clients/${CurrentBrand.privateSiteName}/properties`;
  await sandbox.answer({ path, status: 500, times: 1 }, { path, body: { enableRewardsCertPinNo: true } });
  const certificate = RewardCertificate.decode({ certificateNo: '601100394417', pinCode: '2750', rewardAmt: 10 });

  render(<OverlayHost>{null}</OverlayHost>, { wrapper: AppFrame });
  act(() => void openCertificate(certificate));
  expect(await screen.findByText('2750')).toBeOnTheScreen();
});
