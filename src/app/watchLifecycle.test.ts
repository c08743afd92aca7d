import { AppState } from 'react-native';
import { CrashLog } from '@/core/crash/CrashLog';
import { session } from '@/core/session/Session';
import { clearTemporaryFiles, clearTemporaryFilesAtLogOut } from '@/platform/temporaryFiles';
import { watchLifecycle } from './watchLifecycle';

jest.mock('@/platform/temporaryFiles');

it('reports each state of the app, and leaves no statement on the phone that nobody looks at', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const log = jest.spyOn(CrashLog, 'log').mockResolvedValue();
  watchLifecycle();
  const [[, changeTo]] = listen.mock.calls;

  for (const state of ['inactive', 'background', 'active'] as const) changeTo(state);
  expect(log.mock.calls.flat()).toEqual([
    'AppLifecycleState.inactive',
    'AppLifecycleState.paused',
    'AppLifecycleState.resumed',
  ]);
  expect(clearTemporaryFiles).toHaveBeenCalledTimes(2);

  session.end();
  expect(clearTemporaryFilesAtLogOut).toHaveBeenCalledTimes(1);
});
