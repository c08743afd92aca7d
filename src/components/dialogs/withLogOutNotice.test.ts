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

  await expect(loggingOut).rejects.toThrow('no connection');
  jest.runAllTimers();
  expect(OverlayRegistry.entries).toHaveLength(0);
});
