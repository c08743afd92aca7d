import { when } from 'mobx';

/** Whether nobody waits in front of a loader. The start of the app says how to know. */
export const quietTime = { isNow: () => true };

/**
 * Fetches what nobody waits for, in its order: a few at a time, because the pages that people open meanwhile need
 * connections, too, and none while somebody waits.
 */
export async function fetchInTurn(fetches: readonly (() => Promise<unknown>)[]) {
  const queue = fetches.values();
  const work = async () => {
    for (const fetch of queue) {
      await when(quietTime.isNow);
      await fetch();
    }
  };
  await Promise.all([work(), work(), work()]);
}
