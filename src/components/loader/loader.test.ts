/*
 * Checks how `withLoader` and `LoaderService` share one overlay, counting the entries in
 * `OverlayRegistry` while waits overlap and when a session ends in between.
 */
import { session } from '@/core/session/Session';
import { OverlayRegistry } from '../overlays/OverlayRegistry';
import { LoaderService } from './LoaderService';
import { withLoader } from './withLoader';

const loaders = () => OverlayRegistry.entries.length;

it('shows one loader until the last of all waits is over', async () => {
  LoaderService.showLoader();
  // `showLoader` runs before the first `await`, so the count is already 2 here, with one entry.
  const failing = withLoader(() => Promise.reject(new Error('no connection')));
  expect(loaders()).toBe(1);

  await expect(failing).rejects.toThrow('no connection');
  expect(loaders()).toBe(1);

  LoaderService.hideLoader();
  expect(loaders()).toBe(0);
});

it('does not let a wait of the former session take down the loader of the next', async () => {
  let finish = () => {};
  const lateWork = withLoader(() => new Promise<void>(resolve => (finish = resolve)));
  session.end();
  expect(loaders()).toBe(0);

  LoaderService.showLoader();
  // The work ends in another session than it began in, so it must skip `hideLoader`, which would
  // bring the new count from 1 to 0.
  finish();
  await lateWork;
  expect(loaders()).toBe(1);

  LoaderService.hideLoader();
  expect(loaders()).toBe(0);
});
