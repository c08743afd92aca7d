import { startSandbox } from '../../../sandbox/startSandbox';
import { ConnectionError, sendHttp, TimeoutError } from './http';

const sandbox = startSandbox();
const url = 'http://localhost:4010/api/ac/v1/account';

it('hands over a redirect with its cookies instead of following it', async () => {
  await sandbox.answer({
    path: '/api/ac/v1/account',
    status: 302,
    headers: { location: '/next', 'set-cookie': 'PF=1' },
  });

  const response = await sendHttp({ url });

  expect(response).toMatchObject({ status: 302, headers: { location: '/next', 'set-cookie': 'PF=1' } });
});

it('tells a broken connection from an answer that takes too long', async () => {
  await sandbox.answer({ path: '/api/ac/v1/account', status: 0, times: 1 });
  await expect(sendHttp({ url })).rejects.toThrow(ConnectionError);

  await sandbox.answer({ path: '/api/ac/v1/account', delayMs: 200 });
  await expect(sendHttp({ url, timeoutMs: 20 })).rejects.toThrow(TimeoutError);
});
