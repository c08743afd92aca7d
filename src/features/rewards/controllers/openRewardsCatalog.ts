import { withLoader } from '@/components/loader/withLoader';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { parseUrl } from '@/core/util/parseUrl';
import { WebViewRoutes } from '@/navigation/destinations/WebViewRoutes';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { ExternalLinkLauncher, isPrivatePage } from '@/navigation/links/ExternalLinkLauncher';
import { type CatalogAuthReply, postCatalogHandOff, requestCatalogAuth } from '../data/catalogAuth';
import { askToLeaveApp, showSiteError, trackRedemptionElsewhere } from './leaveApp';
import { refuseDuringUpgrade } from './refuseDuringUpgrade';

/** Leads to the partner's catalogue, where rewards are chosen for points. */
export async function openRewardsCatalog(screenName = 'Rewards') {
  if (refuseDuringUpgrade()) return;
  const answer = await FraudCheckRouter.send(() => withLoader(requestCatalogAuth), {
    triggerAction: 'Redeem Rewards',
    screenName,
  });
  if (!answer) return;
  const signOn = answer.fold(() => undefined, completeSignOn);
  if (!signOn) return showSiteError();
  if (await askToLeaveApp()) await enterCatalog(signOn);
}

/** Undefined for a sign-on that would not let anybody in. */
const completeSignOn = (reply: CatalogAuthReply) => (reply.data[reply.type] ? reply : undefined);

async function enterCatalog({ type, data }: CatalogAuthReply) {
  const { derivedRewardsCatalogURL, enablePrizeLogicRewardsCatalog } = LocalStorageService.readClientCapabilities();
  if (!canOpen(derivedRewardsCatalogURL)) return showSiteError();
  trackRedemptionElsewhere();
  const url = type === 'sso' ? addressWithSignOn(data) : await withLoader(() => signInAtPartner(data.saml));
  if (!canOpen(url)) return showSiteError();
  if (type === 'sso' || enablePrizeLogicRewardsCatalog) {
    await WebViewRoutes.pushWebView({ url, token: data.saml || undefined, postTokenByForm: true });
  } else if (!(await ExternalLinkLauncher.openLink(url))) {
    showSiteError();
  }
}

function canOpen(address: string): boolean {
  const url = parseUrl(address);
  return url !== undefined && isPrivatePage(url);
}

function addressWithSignOn({ sso, iv }: CatalogAuthReply['data']): string {
  const { derivedRewardsCatalogURL } = LocalStorageService.readClientCapabilities();
  return `${derivedRewardsCatalogURL}?payload=${encodeURIComponent(sso)}&iv=${encodeURIComponent(iv)}`;
}

/** Gives the address to which the partner leads; empty when it does not let the cardholder in. */
async function signInAtPartner(saml: string): Promise<string> {
  const client = LocalStorageService.readClientCapabilities();
  const takesToken = client.enablePrizeLogicRewardsCatalog;
  const tokenPlace = client.enablePrizeLogicToLumoRewardsCatalog ? 'token' : 'address';
  const answer = await postCatalogHandOff({
    catalogUrl: client.derivedRewardsCatalogURL,
    saml,
    place: takesToken ? tokenPlace : 'SAMLResponse',
  });
  return answer.getOrElse(() => '');
}
