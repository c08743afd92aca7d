import { CrashLog } from '../crash/CrashLog';
import { Box } from '../storage/Box';

/** Holds the current brand and the brands that the cardholder has added. */
export const brandBox = Box.open('brand');

/** Earlier releases kept the choice of brands in another box, and the current brand under another key. */
export function adoptOlderBrandChoice() {
  if (brandBox.keys().length === 0 && Box.exists('brandNamesBox')) {
    const older = Box.open('brandNamesBox');
    for (const key of older.keys()) brandBox.set(key, older.get(key));
    if (brandBox.keys().length === older.keys().length) {
      older.clear();
    } else {
      brandBox.clear();
      void CrashLog.recordError('Migration failed: counts differ.');
    }
  }
  const olderKey = brandBox.get('cardID');
  if (olderKey && !brandBox.get('brand')) {
    brandBox.set('brand', olderKey);
    brandBox.delete('cardID');
  }
}

adoptOlderBrandChoice();
