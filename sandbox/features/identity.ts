import type { SandboxCopy } from '../SandboxCopy';

/** The identity SDK, which signs cardholders in. */
export function addIdentity(bank: SandboxCopy) {
  bank.native('OktaServiceApi.initialize', () => true);
}
