import { withTimeLimit } from '@/core/util/withTimeLimit';
import { deviceSecureStore } from './deviceSecureStore';

// A sign-in reads some eight entries, one after the other, while somebody waits.
const timeoutMs = 3000;

/**
 * The device's own store for credentials. Every call can fail, and after three seconds it does, with a `TimeoutError`.
 * That says nothing about the entry: it may be there, and what was to be written may still be.
 */
export const secureStore = {
  get: (key: string) =>
    withTimeLimit(
      lastChangeOf(key).then(() => deviceSecureStore.get(key)),
      timeoutMs,
    ),
  set: (key: string, value: string) => change(key, () => deviceSecureStore.set(key, value)),
  delete: (key: string) => change(key, () => deviceSecureStore.delete(key)),
};

const changes = new Map<string, Promise<void>>();

/**
 * What wants an entry waits until a late change of it has ended, or an old secret could take the place of a newer one.
 * One that has not ended after half a minute never will.
 */
const lastChangeOf = (key: string) => changes.get(key) ?? Promise.resolve();

function change(key: string, call: () => Promise<void>): Promise<void> {
  const answer = lastChangeOf(key).then(call);
  changes.set(
    key,
    withTimeLimit(answer).catch(() => undefined),
  );
  return withTimeLimit(answer, timeoutMs);
}
