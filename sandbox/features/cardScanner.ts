import { cardNumberOf } from '../cardholders';
import type { SandboxCopy } from '../SandboxCopy';

/** It takes a moment to hold a card before the camera. */
const scanningMs = 500;

/** The phone's camera, before which lies the card of whoever has signed in last, or else the first cardholder's. */
export function addCardScanner(bank: SandboxCopy) {
  bank.native('native.showCardScanner', ({ requiresExpireDate = false }) => {
    const owner = [...bank.tokens.values()].at(-1) ?? bank.cardholders[0];
    const card = { cardNumber: cardNumberOf(owner), expireDate: requiresExpireDate ? '12/30' : '' };
    setTimeout(() => {
      for (const listener of bank.listeners) listener({ channel: 'native.didRecieveCardScanStatus', args: [card] });
    }, scanningMs).unref();
  });
}
