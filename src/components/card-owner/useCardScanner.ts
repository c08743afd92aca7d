import { useEffect, useRef } from 'react';
import { CrashLog } from '@/core/crash/CrashLog';
import { toText } from '@/core/records/conversions';
import { unmaskedText } from '@/core/util/input/maskedInputFormatter';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { cardScanInfoTexts, cardScanTitleTexts } from './cardOwnerTexts';

export interface ScannedCard {
  /** Digits only. */
  cardNumber: string;
  /** Four digits, month and year; empty when it was not asked for. */
  expirationDate: string;
}

/** Gives the function that opens the camera. Whoever reads no card with it leaves the fields as they are. */
export function useCardScanner(onScan: (card: ScannedCard) => void, { requiresExpireDate = false } = {}) {
  const takeCard = useLatestCallback(onScan);
  const stopListening = useRef<() => void>(undefined);
  useEffect(() => () => stopListening.current?.(), []);

  return async () => {
    stopListening.current?.();
    // Before the scanner opens, which may have read the card by the time it answers.
    stopListening.current = AppNativeChannel.onCardScan(({ cardNumber, expireDate }) => {
      const digits = unmaskedText(toText(cardNumber) ?? '');
      if (digits) takeCard({ cardNumber: digits, expirationDate: unmaskedText(toText(expireDate) ?? '') });
    });
    const { cardScanTitle } = cardScanTitleTexts;
    const { cardScanInfo } = cardScanInfoTexts;
    try {
      await AppNativeChannel.showCardScanner({ requiresExpireDate, cardScanTitle, cardScanInfo });
    } catch (error) {
      void CrashLog.recordError('Card scanner', error);
    }
  };
}
