import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager, canClose, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { entryOf } from '@/core/records/json';
import { controllerOf } from '@/core/scopes/useController';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { actionOfLink } from './pageLinks';

/** Who follows one of these does what its banner asks for. */
const answers = [
  '/AccountVantelMain',
  '/balance-transfer-offer',
  '/DashboardPage',
  '/EditYourProfile',
  '/EecaTermsDialog',
  '/EmailConfirmation',
  '/PaperlessEnrollmentPage',
  '/PhoneConfirmation',
  '/replace-card',
  '/SmcCompose',
];

const trackedActions: Record<string, string> = {
  '/EditYourProfile': 'Global Alert Card Alert Confirm Contact Information CTA',
  '/balance-transfer-offer': 'Global Alert Card Alert Balance Transfer Home With Offer',
};

/** Follows the links in the banners above the signed-in pages. */
export const AlertLinkHandler = {
  openLink(href: string, alert: SecureAlert) {
    const banners = controllerOf(AlertBannerManager);
    const name = href.replace(/\.html$/, '');
    track(name, alert);
    banners.setExpanded(false);
    if (answers.includes(name) && canClose(alert)) banners.removeAlert(alert);
    const open = actionOfLink(href) ?? (() => ExternalLinkLauncher.openLink(href));
    void open();
  },
};

function track(name: string, { alertId, alertType }: SecureAlert) {
  const action = entryOf(trackedActions, name);
  if (action) AdobeAnalyticsServices.adobeTrackAction('Global Alerts', action, { loggedIn: true });
  if (alertType === 'immediateActionRequiredAlert') {
    // Not its words: features put names and addresses there.
    const details = { loggedIn: true, nonDismissAlertContent: alertId };
    AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Non Dismissable Alert Cleared', details);
  }
}
