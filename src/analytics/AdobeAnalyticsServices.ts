import type { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AnalyticsBridge } from '@/platform/AnalyticsBridge';
import { type ActionDetails, detailsData } from './ActionDetails';
import { ConsentManager } from './consent/ConsentManager';
import { DebugEventLog } from './DebugEventLog';
import { ExperienceAnalyticsService } from './ExperienceAnalyticsService';
import { ensureSdk, logAnalytics } from './ensureSdk';
import { accountUrlName, currentAccount, currentClient } from './knownUser';

interface Visitor {
  /** On pages and for actions of the signed-in account. */
  loggedIn?: boolean;
  /** Keeps even the card's brand out. */
  guest?: boolean;
}

export interface TrackedPage extends Visitor {
  /** The page's name where several states share one. */
  screenName?: string;
  /** How many reward certificates there are. */
  certificatesCount?: string;
}

/**
 * Tells the bank what people do with the app, if they have allowed it. Nobody waits for it, nothing fails by it, and
 * no personal data may go into it.
 */
export const AdobeAnalyticsServices = {
  /** A page has opened; screens use `useTrackedPage`. */
  adobeTrackState(stateName: string, { screenName = stateName, certificatesCount, ...visitor }: TrackedPage = {}) {
    const more = certificatesCount
      ? { rewards_certificates_number_of_certificates_available: certificatesCount }
      : undefined;
    void report('State', stateName, screenName, visitor, more);
  },

  adobeTrackAction(
    screenName: string,
    actionName: string,
    { loggedIn, ...details }: Pick<Visitor, 'loggedIn'> & ActionDetails = {},
  ) {
    void report('Action', actionName, screenName, { loggedIn }, detailsData(details));
  },

  /** Shows analysts what this phone reports; they open the app with a link that their tool has made. */
  async startAssuranceSession(link: URL) {
    if (!link.searchParams.get('adb_validation_sessionid')) {
      return console.info('[AdobeAssuranceService] Missing adb_validation_sessionid. Ignoring startSession.');
    }
    if (!(await canReport())) return;
    AnalyticsBridge.startAssuranceSession(link.href).catch(error =>
      console.info(`[AdobeAssuranceService] Failed to start Adobe Assurance session: ${error}`),
    );
  },
};

async function canReport(): Promise<boolean> {
  const groups = await ConsentManager.currentGroups();
  return groups.includes('functional') && ensureSdk();
}

async function report(
  kind: 'State' | 'Action',
  name: string,
  screenName: string,
  visitor: Visitor,
  more?: Record<string, string>,
) {
  const account = currentAccount();
  try {
    if (!(await canReport())) return;
    const data = { ...(await contextData(screenName, visitor, account)), ...more };
    DebugEventLog.addEntry('Adobe', `${kind === 'State' ? 'PageName' : 'ActionName'}: \n ${name}`, data);
    logAnalytics(`--- adobeTrack${kind}: actionName="${name}"`);
    await AnalyticsBridge[`track${kind}`](name, data);
  } catch (error) {
    logAnalytics(`adobeTrack${kind}("${name}") failed.`, error);
  }
}

async function contextData(
  screenName: string,
  { loggedIn, guest }: Visitor,
  account: SharedDataRepository,
): Promise<Record<string, string>> {
  const cards = BrandRepository.selectedBrands.flatMap(brand => brand.supportedCards.filter(card => card.isSelected));
  const page = {
    channel: 'tesselmobileapp',
    modal_flag: 'false',
    screen_name: screenName,
    decibel_session_id: await ExperienceAnalyticsService.sessionId(),
    ...(cards.length > 0 && { number_cards_added: String(cards.length) }),
  };
  const asGuest = { user_login_status: 'guest', account_urlname: 'Guest' };
  if (guest) return { ...page, ...asGuest };

  const client = currentClient();
  return {
    ...page,
    ...(loggedIn && { user_login_status: 'logged-in', account_urlname: await accountUrlName(account) }),
    ...(!loggedIn && client && asGuest),
    ...(client && {
      client_division_number: client.clientDivision,
      client_name: client.clientName,
      card_name: client.clientCardName,
    }),
    number_cards_biometrics_enabled: String(LocalStorageService.countBrandsWithBiometrics),
  };
}
