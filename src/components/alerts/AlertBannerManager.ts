import { makeAutoObservable, observableRef } from 'mobx';
import { publicAlerts } from '@/content/contentLists';
import { htmlText } from '@/content/documents/fields';
import type { SubCapabilityId } from '@/content/SubCapabilityId';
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

interface AddedAlert extends Partial<SecureAlert> {
  /** The page that has something to say, for `removeAlertsOfPage`. */
  page?: SubCapabilityId;
}

/** The banners above the pages: before sign-in what everybody has to know, afterwards what concerns the account. */
export class AlertBannerManager {
  static readonly lifetime = 'session';

  /** All banners are shown, not only the first one. */
  expanded = false;
  /** What the app itself has to say, the newest first. */
  private added: readonly (SecureAlert & AddedAlert)[] = [];
  /** What the bank has written, in its order. */
  private written: readonly SecureAlert[] = [];

  constructor() {
    makeAutoObservable<this, 'added' | 'written'>(
      this,
      { added: observableRef, written: observableRef },
      { autoBind: true },
    );
  }

  get alerts(): readonly SecureAlert[] {
    return [...this.added, ...this.written];
  }

  /** The banner in which the bank says that it has closed the app for a while. */
  get closingNotice(): SecureAlert | undefined {
    return this.alerts.find(({ alertType }) => alertType === 'disableMobile');
  }

  /**
   * Takes the place of a banner with the same id. It can be closed, unless it asks for something at once.
   *
   *     addAlert({ alertTitle: texts.saved, content: texts.savedDetails })
   */
  addAlert(alert: AddedAlert) {
    const { alertId = usualId, alertType = 'infoAlert' } = alert;
    const dismissible = alertType !== 'immediateActionRequiredAlert';
    this.removeAlertsById(alertId);
    this.added = [{ ...SecureAlert.empty, dismissible, ...alert, alertId, alertType }, ...this.added];
  }

  setExpanded(isExpanded: boolean) {
    this.expanded = isExpanded;
  }

  /** Closes this one and no other, not even one with the same id. */
  removeAlert(alert: SecureAlert) {
    this.keep(other => other !== alert);
  }

  removeAlertsById(id: string) {
    this.keep(({ alertId }) => alertId !== id);
  }

  /** For a page that follows up on what the banner on top says. */
  removeFirstDismissible() {
    const first = this.alerts.find(canClose);
    if (first) this.removeAlert(first);
  }

  removeAlertsOfPage(page: SubCapabilityId) {
    this.added = this.added.filter(alert => alert.page !== page || !canClose(alert));
    this.collapseWhenEmpty();
  }

  /** What the app had to say on a page that is being left. */
  removeInfoAlertsIfFirstDismissible() {
    if (this.alerts[0]?.dismissible) this.keep(({ alertType }) => alertType !== 'infoAlert');
  }

  clear() {
    this.keep(() => false);
  }

  /** What the bank has to tell everybody before they sign in. */
  loadPublicAlerts() {
    const { alerts } = SecureAlertDefinitions.decode(publicAlerts.value);
    this.written = alerts.filter(({ alertType }) => alertType !== 'disableBioMetricIos');
  }

  private keep(stays: (alert: SecureAlert) => boolean) {
    this.added = this.added.filter(stays);
    this.written = this.written.filter(stays);
    this.collapseWhenEmpty();
  }

  private collapseWhenEmpty() {
    if (this.alerts.length === 0) this.expanded = false;
  }
}
