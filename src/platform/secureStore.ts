import { withTimeLimit } from '@/core/network/http';
import { deviceSecureStore } from './deviceSecureStore';

// A sign-in reads some eight entries, one after the other, while somebody waits.
const timeoutMs = 3000;

/**
 * The device's own store for credentials. Every call can fail, and after three seconds it does, with a `TimeoutError`.
 * That says nothing about the entry: it may be there, and what was to be written may still be.
 */
export const secureStore = {
  get: (key: string) => inTurn(key, () => deviceSecureStore.get(key)),
  set: (key: string, value: string) => inTurn(key, () => deviceSecureStore.set(key, value)),
  delete: (key: string) => inTurn(key, () => deviceSecureStore.delete(key)),
};

const turns = new Map<string, Promise<unknown>>();

/**
 * What wants an entry waits until a late call about it has ended, or an old secret could take the place of a newer one.
 * One that has not ended after half a minute never will.
 */
function inTurn<T>(key: string, call: () => Promise<T>): Promise<T> {
  const answer = (turns.get(key) ?? Promise.resolve()).then(call);
  const forget = () => undefined;
  turns.set(key, withTimeLimit(answer).then(forget, forget));
  return withTimeLimit(answer, timeoutMs);
}
