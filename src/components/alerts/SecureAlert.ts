import { htmlText } from '@/content/documents/fields';
import { flag, listOf, memberOf, optionalText, type RecordOf, record, text } from '@/core/records/record';

const AlertType = {
  immediateActionRequiredAlert: 'immediate-action-required-alert',
  importantAlert: 'important-alert',
  generalAlert: 'general-alert',
  /** The bank has closed the app for a while. */
  disableMobile: 'disable-mobile',
  disableBiometricAndroid: 'disableBiometricAndroid',
  disableBioMetricIos: 'disableBioMetricIos',
  balanceTransferEligible: 'balance-transfer-eligible',
  /** What the app itself has to say. */
  infoAlert: 'info-alert',
} as const;
export type AlertType = keyof typeof AlertType;

/** A banner above a page. */
export const SecureAlert = record('SecureAlert', {
  alertId: text(),
  alertType: memberOf<AlertType>(AlertType, 'generalAlert'),
  /** May hold HTML. */
  alertTitle: optionalText(),
  content: htmlText('content'),
  closeIconAccessibilityText: optionalText('accessibilityCloseIconContent'),
  /** It can be closed although its type cannot. */
  dismissible: flag(),
});
export type SecureAlert = RecordOf<typeof SecureAlert>;

/** The banners that the bank has written. */
export const SecureAlertDefinitions = record('SecureAlertDefinitions', { alerts: listOf(SecureAlert) });

const closableTypes: AlertType[] = ['importantAlert', 'generalAlert', 'infoAlert', 'disableBiometricAndroid'];

export const canClose = ({ alertType, dismissible }: SecureAlert) => dismissible || closableTypes.includes(alertType);
