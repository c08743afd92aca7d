import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';

const pages: Record<string, () => Promise<unknown>> = {
  '/ForgotUsernamePage.html': RecoveryRoutes.goForgotUsername,
  '/ForgotPasswordPage.html': RecoveryRoutes.goForgotPassword,
};

/** Where the links in the bank's texts lead, whatever page or dialog shows them. */
export function followLink(href: string) {
  const open = pages[href] ?? (() => ExternalLinkLauncher.openLink(href));
  void open();
}
