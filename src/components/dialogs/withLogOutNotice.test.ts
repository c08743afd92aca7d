import { session } from '@/core/session/Session';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import { withLogOutNotice } from './withLogOutNotice';

it('outlives the session and goes even when the log-out fails', async () => {
  jest.useFakeTimers();
  const loggingOut = withLogOutNotice('exit', async () => {
    session.end();
    expect(OverlayRegistry.entries).toHaveLength(1);
    throw new Error('no connection');
  });

  await Promise.all([expect(loggingOut).rejects.toThrow('no connection'), jest.runAllTimersAsync()]);
  expect(OverlayRegistry.entries).toHaveLength(0);
});
