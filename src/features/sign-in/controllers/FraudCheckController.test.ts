import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { session } from '@/core/session/Session';
import { FraudCheckRoutes } from '@/navigation/destinations/FraudCheckRoutes';
import { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { FraudCheckController } from './FraudCheckController';

const sandbox = startSandbox();
const linkPath = '/api/ac/v1/security/stepup/sms-delivery';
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

it('asks on without a word after a failure has been told, also while a new link is offered', async () => {
  const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();
  const offerLink = jest.spyOn(FraudCheckRoutes, 'pushLinkExpired').mockReturnValue(new Promise(() => undefined));
  const onEnd = jest.fn();
  jest.useFakeTimers();
  stop = new FraudCheckController().waitForResult(onEnd);
  await sandbox.answer({ path: resultPath, status: 500, times: 2 });
  await DeepLinkRouter.open('tesselmobile://verifystepup');
  await jest.advanceTimersByTimeAsync(10_000);

  await sandbox.answer({ path: resultPath, body: { status: 'SMSINITIATED' } });
  await jest.advanceTimersByTimeAsync(350_000);
  expect(offerLink).toHaveBeenCalledTimes(1);
  expect(onEnd).not.toHaveBeenCalled();

  await sandbox.answer({ path: resultPath, body: { status: 'COMPLETED', result: 'GREEN' } });
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(onEnd.mock.calls).toEqual([['green']]);
  expect(showError).toHaveBeenCalledTimes(1);
});

it('asks nothing when the way back to the app has ended the session', async () => {
  session.open();
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  stop = new FraudCheckController().waitForResult(jest.fn());

  session.end();
  for (const [, tell] of listen.mock.calls) tell('active');

  expect(OverlayRegistry.isBusy).toBe(false);
  expect(await sandbox.received(resultPath)).toEqual([]);
});

const noToken = { path: '/__sandbox/native/ImpervaServiceApi.getToken', status: 500, body: {} };

it.each([
  { what: 'that was not answered', answers: [], isSent: true, count: 1 },
  { what: 'without a network', answers: [{ path: '/robots.txt', status: 0 }], isSent: false, count: 1 },
  { what: 'that never left the phone', answers: [noToken], isSent: false, count: 0 },
])('a request for a link $what may have brought one: $isSent', async ({ answers, isSent, count }) => {
  const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockClear().mockReturnValue();
  await sandbox.answer({ path: linkPath, status: 0 }, ...answers);
  const { sendLink } = new FraudCheckController();

  expect(await Promise.all([sendLink(), sendLink()])).toEqual([isSent, isSent]);
  expect(showError).toHaveBeenCalledTimes(isSent ? 0 : 1);
  expect(await sandbox.received(linkPath)).toHaveLength(count);
});
