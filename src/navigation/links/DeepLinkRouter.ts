import { when } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { Sendings } from '@/components/loader/Sendings';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { publicSiteOf } from '@/core/brand/BrandModel';
import { BrandRepository, switchBrand } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { shareRunning } from '@/core/util/shareRunning';
import { wait } from '@/core/util/wait';
import { BrandRoutes } from '../destinations/BrandRoutes';
import { topPage } from '../PageTree';
import { pathOf } from '../Route';
import { router } from '../Router';
import { BottomBarController } from '../shell/BottomBarController';
import { showSwitchAccountDialog } from '../shell/showSwitchAccountDialog';
import { type PageLink, parseDeepLink } from './parseDeepLink';

/**
 * They tell something and lead back; the other open pages lead on to the sign-in, for which an account has to close.
 * Only test builds contain the second.
 */
const readingPaths = ['/terms-and-conditions', '/debug'];
const openPaths = [
  ...readingPaths,
  '/',
  '/onboarding',
  '/eula',
  '/brand-selector-intro',
  '/brand-selection',
  '/find-my-account',
];
const accountPaths = ['/home', '/payment', '/rewards', '/settings', '/settings/alerts/history'];

/**
 * What a page gets as its extra when a link has opened it. Anybody can write a link, so its words stay in here, apart
 * from what the app's own pages hand to each other.
 */
interface LinkExtra {
  linkQuery: Record<string, string>;
}

/**
 * Opens the pages that links from outside ask for. An account page opens only for the cardholder whom the link names;
 * before the sign-in the link is kept until the account is open.
 */
class DeepLinkRouterService {
  private keptLink?: PageLink;
  private latestLink?: PageLink;
  private readonly stepUpHandlers = new Set<() => void>();

  /** Tells when the cardholder has followed the link that proves who they are. */
  onStepUpLink(handler: () => void): () => void {
    this.stepUpHandlers.add(handler);
    return () => void this.stepUpHandlers.delete(handler);
  }

  async open(text: string) {
    const link = parseDeepLink(text);
    if (link?.kind === 'page') return this.openInTime(link);
    // It leads nobody away. Later it would be news to whoever has looked for the result meanwhile.
    if (link?.kind === 'stepUp') for (const handler of this.stepUpHandlers) handler();
    await isReady();
    if (link?.kind === 'function' && link.action === 'assurance') {
      void AdobeAnalyticsServices.startAssuranceSession(link.url);
    }
  }

  /** What is being sent when the link comes is read first: the page would take the answer with it. */
  private async openInTime(link: PageLink) {
    this.latestLink = link;
    const isSending = controllerOf(Sendings).count > 0;
    if (isSending || OverlayRegistry.isBusy) {
      await untilAnswerIsLeft(isSending);
      // Whoever has followed another link since then is not led away from it.
      if (link !== this.latestLink) return;
    }
    await isReady();
    await this.openPage(link);
  }

  private async openPage(link: PageLink) {
    const { path, query } = link;
    if (openPaths.includes(path)) return openAbove(link);
    if (!accountPaths.includes(path)) return log(`Unsupported post-login path: ${path}`);
    if (!query.publicSiteName || !query.accountUrlName) return log(`The link to ${path} names no account`);
    if (session.isOpen && isInAccount()) {
      const isMeant = await isSignedIn(query);
      if (isMeant === undefined) return log('The account is not known now');
      if (isMeant) return go(link, 'Post-login');
      log('User mismatch → logging out');
      if (!(await leaveAccount())) return;
    }
    if (pathOf(router.location) === '/' && (await switchToBrand(query.publicSiteName))) void this.openAfterSignIn(link);
  }

  private async openAfterSignIn(link: PageLink) {
    log(`Post Login redirect is → ${link.path}`);
    this.keptLink = link;
    await when(() => session.isOpen && isInAccount());
    // Only the last link counts, and whoever has signed in as somebody else stays signed in.
    if (link === this.keptLink && (await isSignedIn(link.query))) await go(link, 'Post-login');
  }
}

export const DeepLinkRouter = new DeepLinkRouterService();

/** A link may be what has started the app, or come in the middle of a sign-in. */
const isReady = () => when(() => router.location !== '' && !OverlayRegistry.isBusy);

/** The dialog that tells it is closed, or the page that does is gone. The first page of a tab tells no answers. */
async function untilAnswerIsLeft(isSending: boolean) {
  const isOver = () => controllerOf(Sendings).count === 0 && !OverlayRegistry.isBusy;
  while (!isOver()) {
    await when(isOver);
    // The answer shows a moment later, and some have a page to open first.
    await wait(500);
  }
  if (OverlayRegistry.hasDialog) return when(() => !OverlayRegistry.hasDialog);
  const page = topPage(router.tree);
  if (isSending && page && router.canPop()) await when(() => !router.shownPages.includes(page));
}

/** Its pages are there, be they on show or below another. */
const isInAccount = () => router.tree.tabs !== undefined;

/** No link ends an account by itself. */
const leaveAccount = shareRunning(async () => (await router.isFreeToLeave('/')) && showSwitchAccountDialog());

/** Opens a page for everybody. What was on show stays below it, so that "back" leads there. */
async function openAbove(link: PageLink) {
  const { path, query } = link;
  if (session.isOpen && !readingPaths.includes(path) && !(await leaveAccount())) return;
  if (path === '/') return go(link, 'Pre-login');
  log(`Pre-login deeplink: ${path}`);
  if (pathOf(router.location) !== path) void router.push(path, { linkQuery: query } satisfies LinkExtra);
}

async function go({ path, query }: PageLink, kind: 'Pre-login' | 'Post-login') {
  log(`${kind} deeplink: ${path}`);
  if (pathOf(router.location) === path || !(await router.isFreeToLeave(path))) return;
  if (path === '/payment' && !(await controllerOf(BottomBarController).ensurePaymentTermsAccepted())) return;
  await router.go(path, { linkQuery: query } satisfies LinkExtra);
}

/** Whether the link is for the cardholder who is signed in; undefined when that cannot be found out. */
async function isSignedIn({ publicSiteName, accountUrlName }: PageLink['query']): Promise<boolean | undefined> {
  const account = await controllerOf(SharedDataRepository).get();
  if (!account.isRight()) return undefined;
  return account.value.accountUrlName === accountUrlName && isSameSite(publicSiteName, CurrentBrand.publicSiteName);
}

/** False when the cardholder has no card of that brand and is choosing one now. */
async function switchToBrand(site: string): Promise<boolean> {
  if (isSameSite(site, CurrentBrand.publicSiteName)) return true;
  const brand = BrandRepository.selectedBrands.find(saved => isSameSite(site, publicSiteOf(saved)));
  if (!brand) {
    log(`Unknown brand: ${site}`);
    void BrandRoutes.pushBrandSelection();
    return false;
  }
  log(`Switching brand → ${site}`);
  switchBrand(brand);
  return true;
}

const isSameSite = (site: string, other: string) => site.toLowerCase() === other.toLowerCase();

const log = (message: string) => console.info(`[DEEPLINK_ROUTING] ${message}`);
