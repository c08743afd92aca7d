import { makeAutoObservable, runInAction } from 'mobx';
import { controllerOf } from '@/core/scopes/useController';

/** What is on its way to the bank, from the tap to the answer: nobody may be led away from that. */
export class Sendings {
  static readonly lifetime = 'session';

  count = 0;

  constructor() {
    makeAutoObservable(this);
  }
}

/** Tells others that something is being sent, also between its loaders, when the bank asks who is sending it. */
export async function asSending<T>(work: () => Promise<T>): Promise<T> {
  const sendings = controllerOf(Sendings);
  runInAction(() => (sendings.count += 1));
  try {
    return await work();
  } finally {
    runInAction(() => (sendings.count -= 1));
  }
}
