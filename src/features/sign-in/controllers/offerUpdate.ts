import { when } from 'mobx';
import { dueUpdateUrl } from './appUpdate';

let isOffered = false;

/** Tells once in each run that the app is too old, as soon as the bank says so. Gives what stops waiting for that. */
export const offerUpdate = () =>
  when(
    () => !isOffered && dueUpdateUrl() !== undefined,
    async () => {
      isOffered = true;
      const { showAppUpdateDialog } = await import('@/later');
      await showAppUpdateDialog();
    },
  );
