import { makeAutoObservable, observableRef } from 'mobx';
import { publicAlerts } from '@/content/contentLists';
import { htmlText } from '@/content/documents/fields';
import type { SubCapabilityId } from '@/content/SubCapabilityId';
import { sameValue } from '@/core/records/json';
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
  /** HTML, as the content: what people have typed goes through `escapeHtml`. */
  alertTitle: optionalText(),
  content: htmlText('content'),
  closeIconAccessibilityText: optionalText('accessibilityCloseIconContent'),
  /** It can be closed although its type cannot. */
  dismissible: flag(),
});
export type SecureAlert = RecordOf<typeof SecureAlert>;

const SecureAlertDefinitions = record('SecureAlertDefinitions', { alerts: listOf(SecureAlert) });

/** The banners in a document of the content server, the most important first. */
export const readAlerts = (document: unknown) => SecureAlertDefinitions.decode(document).alerts;

/** What asks for something at once stays until that is done. */
export const canClose = ({ alertType, dismissible }: SecureAlert) =>
  dismissible || alertType !== 'immediateActionRequiredAlert';

/** It has been read when somebody goes on from its page. An offer stays until it is closed itself. */
const givesWay = ({ alertType, dismissible }: SecureAlert) =>
  dismissible || ['importantAlert', 'generalAlert', 'infoAlert'].includes(alertType);

/** Banners that are given no id of their own take each other's place. */
const usualId = 'auto-dismiss-alert';

interface Sender {
  /** The page that has something to say, for `removeAlertsOfPage`. */
  page?: SubCapabilityId;
}

type AlertSource = () => readonly SecureAlert[];

/** The banners above the pages: before sign-in what everybody has to know, afterwards what concerns the account. */
export class AlertBannerManager {
  static readonly lifetime = 'session';

  /** All banners are shown, not only the first one. */
  expanded = false;
  /** What the app itself has to say, the newest first. */
  private added: readonly (SecureAlert & Sender)[] = [];
  /** Gives what the bank has to say now. */
  private written: AlertSource = () => [];
  /** What was closed of that: a banner as it was, or any with an id. */
  private closed: readonly Partial<SecureAlert>[] = [];
  /** When a page last took a banner away. */
  private followedUpAt = 0;

  constructor() {
    makeAutoObservable<this, 'added' | 'written' | 'closed'>(
      this,
      { added: observableRef, written: observableRef, closed: observableRef },
      { autoBind: true },
    );
  }

  get alerts(): readonly SecureAlert[] {
    return [...this.added, ...this.open];
  }

  /** What is left of what the bank has to say. */
  private get open(): readonly SecureAlert[] {
    return this.written().filter(alert => !this.closed.some(closed => sameValue({ ...alert, ...closed }, alert)));
  }

  /** What the bank last said about closing the app. Unlike its banners it counts as soon as it is heard. */
  get closingNotice(): SecureAlert | undefined {
    return readAlerts(publicAlerts.value).findLast(({ alertType }) => alertType === 'disableMobile');
  }

  /** The bank lets nobody sign in by face or finger on Android now. */
  get androidBiometricDisabled(): boolean {
    return readAlerts(publicAlerts.value).some(({ alertType }) => alertType === 'disableBiometricAndroid');
  }

  /**
   * Takes the place of a banner with the same id. It can be closed, unless it asks for something at once.
   *
   *     addAlert({ alertTitle: texts.saved, content: texts.savedDetails })
   */
  addAlert(alert: Partial<SecureAlert> & Sender) {
    const { alertId = usualId, alertType = 'infoAlert' } = alert;
    const dismissible = alertType !== 'immediateActionRequiredAlert';
    this.closeForSession(alertId);
    this.added = [{ ...SecureAlert.empty, dismissible, ...alert, alertId, alertType }, ...this.added];
  }

  setExpanded(isExpanded: boolean) {
    this.expanded = isExpanded;
  }

  /** Closes this one and no other, not even one with the same id. */
  removeAlert(alert: SecureAlert) {
    this.keep(other => !sameValue(other, alert));
  }

  removeAlertsById(id: string) {
    this.keep(({ alertId }) => alertId !== id);
  }

  /** Also what the bank says later under this id: its newest banners show from the next page on. */
  closeForSession(id: string) {
    this.removeAlertsById(id);
    this.closed = [...this.closed, { alertId: id }];
  }

  /** For a page that follows up on what the banner on top says. Nobody has read those below it. */
  removeFirstDismissible() {
    const [first] = this.alerts;
    // The second of two quick taps means the same banner.
    const isMeant = Date.now() - this.followedUpAt > 1000;
    if (!first || !givesWay(first) || !isMeant) return;
    this.followedUpAt = Date.now();
    this.removeAlert(first);
  }

  removeAlertsOfPage(page: SubCapabilityId) {
    this.keep(alert => alert.page !== page || !givesWay(alert));
  }

  /** What the app had to say on a page that is being left. */
  removeInfoAlertsIfFirstDismissible() {
    if (this.alerts[0]?.dismissible) this.keep(({ alertType }) => alertType !== 'infoAlert');
  }

  clear() {
    this.written = () => [];
    this.keep(() => false);
  }

  /** What the bank has to tell everybody before they sign in. */
  loadPublicAlerts() {
    const alerts = readAlerts(publicAlerts.value).filter(
      ({ alertType }) => !['disableBioMetricIos', 'disableMobile'].includes(alertType),
    );
    this.written = () => alerts;
  }

  /** Shows what `select` gives, for as long as it does. */
  followAccount(select: AlertSource) {
    this.written = select;
  }

  /** Says once more, where people look for their rewards, that those may be wrong. */
  addRewardsApiFailureAlert() {
    this.closed = this.closed.filter(({ alertId }) => alertId !== 'rewards-api-failure-alert');
  }

  private keep(stays: (alert: SecureAlert & Sender) => boolean) {
    this.closed = [...this.closed, ...this.open.filter(alert => !stays(alert))];
    this.added = this.added.filter(stays);
    if (this.alerts.length <= 1) this.expanded = false;
  }
}
