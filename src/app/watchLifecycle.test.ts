import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { publicAlerts } from '@/content/contentLists';
import { CrashLog } from '@/core/crash/CrashLog';
import { session } from '@/core/session/Session';
import { clearTemporaryFiles, clearTemporaryFilesAtLogOut } from '@/platform/temporaryFiles';
import { startSandbox } from '../../sandbox/startSandbox';
import { watchLifecycle } from './watchLifecycle';

jest.mock('@/platform/temporaryFiles');
const sandbox = startSandbox();

it('reports each state of the app, hears whether it is closed, and leaves nothing that nobody looks at', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const log = jest.spyOn(CrashLog, 'log').mockResolvedValue();
  const hear = jest.spyOn(publicAlerts, 'fetch').mockResolvedValue();
  const expectClearings = (count: number) =>
    waitFor(async () => {
      expect(clearTemporaryFilesAtLogOut).toHaveBeenCalledTimes(count);
      expect(await sandbox.received('/__sandbox/native/native.clearWebViews')).toHaveLength(count);
    });
  watchLifecycle();
  // The app may have been killed before a log-out.
  await expectClearings(1);
  const [[, changeTo]] = listen.mock.calls;

  for (const state of ['inactive', 'background', 'active'] as const) changeTo(state);
  expect(log.mock.calls.flat()).toEqual([
    'AppLifecycleState.inactive',
    'AppLifecycleState.paused',
    'AppLifecycleState.resumed',
  ]);
  expect(clearTemporaryFiles).toHaveBeenCalledTimes(2);
  expect(hear).toHaveBeenCalledTimes(1);

  session.open();
  changeTo('active');
  expect(hear).toHaveBeenCalledTimes(1);
  session.end();
  expect(hear).toHaveBeenCalledTimes(2);
  await expectClearings(2);
});
