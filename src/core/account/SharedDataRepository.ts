import type { AccountSettings } from '../models/AccountSettings';
import type { SharedData } from '../models/SharedData';
import { Fetched } from '../network/Fetched';

/** The signed-in cardholder's shared data. It is personal: it lives in memory, for one session, and in no box. */
export class SharedDataRepository extends Fetched<SharedData> {
  static readonly lifetime = 'session';
  override readonly isKeptInDoubt = true;

  constructor() {
    // The record is long and the start needs this class, so what asks the bank and reads the answer comes later.
    super(async () => (await import('@/later')).getSharedData());
  }

  /** Puts in place what the bank has changed, without asking for all of it again. */
  update(changes: Partial<SharedData>) {
    if (this.value) this.show({ ...this.value, ...changes });
  }

  updateSettings(changes: Partial<AccountSettings>) {
    if (this.value) this.update({ accountSettings: { ...this.value.accountSettings, ...changes } });
  }
}
