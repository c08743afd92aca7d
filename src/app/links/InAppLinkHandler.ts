import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { actionOfLink } from './pageLinks';

/** Follows the links in the bank's texts, wherever they stand: to a page of the app, or out of it. */
export const InAppLinkHandler = {
  /** Answers of the help say to which topic they belong: it decides what some links are about. */
  async openLink(href: string, topic?: string) {
    const open = actionOfLink(href) ?? (() => ExternalLinkLauncher.openLink(href));
    await open(topic);
  },
};
