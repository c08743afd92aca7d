import { printAsync } from 'expo-print';
import { Platform } from 'react-native';
import { CrashLog } from '@/core/crash/CrashLog';
import { marginInPoints, printedPage } from './printedPage';

/** Opens the system's print dialog with a text in HTML; there it can be kept as a PDF, too. */
export async function printPdf(html: string): Promise<void> {
  // iOS takes the margins from here, Android from the page.
  const [top, right, bottom, left] = Array(4).fill(marginInPoints);
  const page = printedPage(html, Platform.OS === 'ios' ? 0 : undefined);
  try {
    await printAsync({ html: page, margins: { top, right, bottom, left } });
  } catch (error) {
    void CrashLog.recordError('Error while printing PDF', error);
  }
}
