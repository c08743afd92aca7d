import { makeAutoObservable } from 'mobx';
import { publicAlerts } from '@/content/contentLists';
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
const SecureAlertDefinitions = record('SecureAlertDefinitions', { alerts: listOf(SecureAlert) });

const closableTypes: AlertType[] = ['importantAlert', 'generalAlert', 'infoAlert', 'disableBiometricAndroid'];

export const canClose = ({ alertType, dismissible }: SecureAlert) => dismissible || closableTypes.includes(alertType);

/** Banners that are given no id of their own take each other's place. */
const usualId = 'auto-dismiss-alert';

/** The banners above the pages: before sign-in what everybody has to know, afterwards what concerns the account. */
export class AlertBannerManager {
  static readonly lifetime = 'session';

  /** What the app itself has to say, the newest first. */
  private added: readonly SecureAlert[] = [];
  /** What the bank has written, in its order. */
  private written: readonly SecureAlert[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get alerts(): readonly SecureAlert[] {
    return [...this.added, ...this.written];
  }

  /** The banner in which the bank says that it has closed the app for a while. */
  get closingNotice(): SecureAlert | undefined {
    return this.alerts.find(({ alertType }) => alertType === 'disableMobile');
  }

  /** Takes the place of a banner with the same id. */
  addAlert(alert: Partial<SecureAlert>) {
    const added: SecureAlert = { ...SecureAlert.empty, alertId: usualId, alertType: 'infoAlert', ...alert };
    this.removeAlertsById(added.alertId);
    this.added = [added, ...this.added];
  }

  removeAlertsById(id: string) {
    const stays = ({ alertId }: SecureAlert) => alertId !== id;
    this.added = this.added.filter(stays);
    this.written = this.written.filter(stays);
  }

  /** What the app had to say on a page that is being left. */
  removeInfoAlertsIfFirstDismissible() {
    if (this.alerts[0]?.dismissible) this.added = this.added.filter(({ alertType }) => alertType !== 'infoAlert');
  }

  clear() {
    this.added = [];
    this.written = [];
  }

  /** What the bank has to tell everybody before they sign in. */
  loadPublicAlerts() {
    const { alerts } = SecureAlertDefinitions.decode(publicAlerts.value);
    this.written = alerts.filter(({ alertType }) => alertType !== 'disableBioMetricIos');
  }
}
