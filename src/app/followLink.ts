import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';

const pages: Record<string, () => Promise<unknown>> = {
  '/ForgotUsernamePage.html': RecoveryRoutes.goForgotUsername,
  '/ForgotPasswordPage.html': RecoveryRoutes.goForgotPassword,
};

/** Where the links in the bank's texts lead, whatever page or dialog shows them. */
export function followLink(href: string) {
  void HapticFeedbackHelper.play('light');
  const open = pages[href] ?? (() => ExternalLinkLauncher.openLink(href));
  void open();
}
