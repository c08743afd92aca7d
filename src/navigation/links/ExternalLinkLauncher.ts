import { Linking } from 'react-native';
import { CrashLog } from '@/core/crash/CrashLog';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import hosts from '@/core/environment/hosts.json';
import { parseUrl } from '@/core/util/parseUrl';

/** Opens links outside the app. */
export const ExternalLinkLauncher = {
  /** Opens the browser, the phone or the mail app; false when the link is not allowed or nothing can open it. */
  async openLink(link: string): Promise<boolean> {
    const url = parseUrl(link);
    if (!url || !(isPhoneOrMail(url) || isAllowedPage(url))) return false;
    try {
      // Not the text: other programs may read a strange address in another way than the check has.
      await Linking.openURL(url.href);
      return true;
    } catch {
      void CrashLog.log(`url failed: ${url.protocol}`);
      return false;
    }
  },
};

export const isPhoneOrMail = (url: URL) => url.protocol === 'tel:' || url.protocol === 'mailto:';

/** A page of the bank, of a partner, or of another site that our texts name. */
export function isAllowedPage(url: URL): boolean {
  const host = url.hostname.replace(/^www\./, '');
  const isKnown = allowedHosts.includes(host) || url.host === parseUrl(EnvironmentEndpoints.apiBaseUrl)?.host;
  const isAllowed = isKnown && (url.protocol === 'https:' || url.protocol === 'http:');
  // The host only: addresses can hold tokens and ids.
  if (!isAllowed) void CrashLog.log(`attempted to open unsafe url: ${url.protocol}//${url.hostname}`);
  return isAllowed;
}

/** A page that may also get a token: nobody on the way there can read it. Only the sandbox does without https. */
export const isPrivatePage = (url: URL): boolean =>
  isAllowedPage(url) && (url.protocol === 'https:' || url.origin === parseUrl(EnvironmentEndpoints.apiBaseUrl)?.origin);

/**
 * The web sites to which links may lead, without "www.". Nothing else opens, whatever a text from a server says, so a
 * new partner's site has to be added to hosts.json.
 */
const allowedHosts = [
  // The company and the bank that issues the cards, with their test sites.
  ...Object.values(hosts.publicSite).map(address => address.replace(/^https:\/\/(www\.)?/, '')),
  ...hosts.cardSites,

  // The stores whose cards we service, card design and the rewards catalogue.
  ...hosts.partnerSites,

  // App stores.
  'apps.apple.com',
  'play.google.com',

  // Consumer protection, to which the legal texts point.
  'annualcreditreport.com',
  'consumerfinance.gov',
  'federalreserve.gov',
  'ftc.gov',
  'identitytheft.gov',
  'usa.gov',
];
