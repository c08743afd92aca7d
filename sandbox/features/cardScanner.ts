import { cardNumberOf } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

/** It takes a moment to hold a card before the camera. */
const scanningMs = 500;

/** The phone's camera, before which always lies the first cardholder's card. */
export function addCardScanner(bank: SandboxCopy) {
  bank.native('native.showCardScanner', ({ requiresExpireDate = false }) => {
    const card = { cardNumber: cardNumberOf(bank.cardholders[0]), expireDate: requiresExpireDate ? '12/30' : '' };
    setTimeout(() => {
      for (const listener of bank.listeners) listener({ channel: 'native.didRecieveCardScanStatus', args: [card] });
    }, scanningMs).unref();
  });
}
