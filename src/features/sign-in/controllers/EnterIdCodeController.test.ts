import { waitFor } from '@testing-library/react-native';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { EnterIdCodeController } from './EnterIdCodeController';
import { requestIdCode } from './requestIdCode';

const sandbox = startSandbox();

beforeAll(() => startWithEmptyPages('/', '/forgot-password/create-new-password'));

it('leads whoever has lost a password to a new one, without signing anybody in', async () => {
  await OktaServiceApi.validateUsername('jane_roe@tesselcashback');
  const verification = new EnterIdCodeController({ from: 'forgot', username: 'jane_roe' });

  verification.setCode('654321');
  await verification.verify();
  expect(router.location).toBe('/');

  verification.setCode('123456');
  await verification.verify();
  expect(router.location).toBe('/forgot-password/create-new-password');
  expect(await SecureStorageService.getAccessToken()).toBeNull();
  // The bank hears of codes that were to open an account, not of these.
  expect(await sandbox.received('/api/ac/v1/useractivitylog/refine')).toEqual([]);
});

it('leads whoever has sent too many wrong codes to the sign-in page, once they have read so', async () => {
  const go = jest.spyOn(router, 'go').mockClear().mockResolvedValueOnce();
  const refusal = { resultType: 'FAILURE', errorType: 'oie.tooManyRequests' };
  await sandbox.answer({ path: '/__sandbox/native/OktaServiceApi.verify', body: { result: refusal } });
  const verification = new EnterIdCodeController({ from: 'login' });
  verification.setCode('654321');
  await verification.verify();
  expect(go).not.toHaveBeenCalled();

  OverlayRegistry.handleBack();
  await waitFor(() => expect(go).toHaveBeenCalledWith('/'));
});

it('leads whoever asks for a code too late to a new start: no further try could work', async () => {
  const go = jest.spyOn(router, 'go').mockResolvedValueOnce();
  const refusal = { resultType: 'FAILURE', errorType: 'idx.session.expired' };
  await sandbox.answer({ path: '/__sandbox/native/OktaServiceApi.selectAuthenticator', body: { result: refusal } });

  await requestIdCode({ from: 'login' }, 'phone');

  expect(go).toHaveBeenCalledWith('/', { sessionExpired: true });
  expect(OverlayRegistry.hasDialog).toBe(false);
});
