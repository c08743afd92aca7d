import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { FraudCheckController } from './FraudCheckController';

const sandbox = startSandbox();
const resultPath = '/api/ac/v1/security/stepup/results';

let stop = () => {};
beforeAll(() => startWithEmptyPages('/'));
afterEach(() => stop());

it('looks once for somebody whom the link has brought back, and tells of one failure at a time', async () => {
  await sandbox.answer({ path: resultPath, status: 500, delayMs: 100 });
  const listen = jest.spyOn(AppState, 'addEventListener');
  stop = new FraudCheckController().waitForResult(jest.fn());
  const errors = () => OverlayRegistry.entries.filter(({ name }) => name === 'Error Dialog');

  for (const looks of [1, 2]) {
    for (const [, tell] of listen.mock.calls) tell('active');
    await DeepLinkRouter.open('tesselmobile://verifystepup');
    await waitFor(() => expect(OverlayRegistry.isBusy).toBe(false));
    await waitFor(() => expect(errors()).toHaveLength(1));
    expect(await sandbox.received(resultPath)).toHaveLength(looks);
  }
});

it('looks again when the error of a failed look is closed, and then leaves the page to the cardholder', async () => {
  await sandbox.answer({ path: resultPath, status: 500 });
  const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
  stop = new FraudCheckController().waitForResult(jest.fn());
  await DeepLinkRouter.open('tesselmobile://verifystepup');
  await waitFor(() => expect(showError).toHaveBeenCalledTimes(1));

  showError.mock.lastCall?.[2]?.();

  await waitFor(() => expect(showError).toHaveBeenCalledTimes(2));
  expect(await sandbox.received(resultPath)).toHaveLength(2);
  expect(showError.mock.lastCall?.[2]).toBeUndefined();
});
