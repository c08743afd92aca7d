import { waitFor } from '@testing-library/react-native';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../sandbox/startSandbox';
import { ConsentStore } from './consent/ConsentStore';
import { describeUser } from './describeUser';

const sandbox = startSandbox();

async function told(channel: string) {
  const received = await sandbox.received(`/__sandbox/native/${channel}`);
  return received.map(({ body }) => (body as string[]).join(': '));
}

it('names the cardholder’s account from sign-in to log-out, to session replay only if that is allowed', async () => {
  LocalStorageService.saveClientProperties({ clientName: 'Harbor Home' });
  describeUser();
  await sandbox.signIn('jane_roe');
  session.open();
  await controllerOf(SharedDataRepository).get();
  expect(await told('replay.setAttribute')).toEqual([]);

  ConsentStore.add('performance');
  session.end();

  await waitFor(async () => expect(await told('crash.setUserIdentifier')).toEqual(['', 'jane-roe', '']));
  const attributes = await told('replay.setAttribute');
  expect(attributes).toContain('Client Name: Harbor Home');
  expect(attributes.filter(text => text.startsWith('URL Account Name'))).toEqual([
    'URL Account Name: jane-roe',
    'URL Account Name: ',
  ]);
});
