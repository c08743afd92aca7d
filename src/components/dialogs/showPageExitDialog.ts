import { type BaseDialogTemplates, exitCard, type LogOutReason, type PageExitChoice } from './exitCard';
import { showAlertCard } from './showAlertCard';

/**
 * Asks before a page is left whose entries would be lost, or before the app is left. Where a contact is missing, its
 * only button answers `leave`.
 */
export const showPageExitDialog = (reason: Exclude<BaseDialogTemplates, LogOutReason>) =>
  // Browsers open another site only right after a tap.
  showAlertCard<PageExitChoice>(exitCard(reason), { answersAtOnce: reason === 'redeemLeave' && 'covering' });
