import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { errorTexts } from '@/content/errorTexts';
import { quietTime } from '@/content/fetching/fetchInTurn';
import { prefetchGlobalContent } from '@/content/fetching/prefetchContent';
import { wordsMayChange } from '@/content/fetching/wordsMayChange';
import { pageTexts, text } from '@/content/pageTexts';
import { fetchBrandConfig } from '@/core/brand/clientProperties';
import { CrashLog } from '@/core/crash/CrashLog';
import { loadEnvironmentConfig } from '@/core/environment/environmentConfiguration';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { startBotProtection } from '@/core/network/botProtectionToken';
import { fetchDevicePayload } from '@/core/network/DeviceDataStore';
import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { FindMyAccountRoutes } from '@/navigation/destinations/FindMyAccountRoutes';
import { isOnlyHomeOpen } from '@/navigation/isHomeOnShow';
import { allPages } from '@/navigation/PageTree';
import { router } from '@/navigation/Router';
import { nameBrowserTab } from '@/platform/nameBrowserTab';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { startAnalytics } from './startAnalytics';
import { startStep } from './startStep';
import { watchLifecycle } from './watchLifecycle';

/**
 * What comes up behind the first page: begun in this order, side by side. Pages show stored or built-in content
 * meanwhile, and whoever needs one of these services waits for it there.
 */
const services: Record<string, (otherPages: Promise<OtherPages>) => Promise<unknown>> = {
  // The bank's measurements know it by this name.
  'environment configuration': () => PerformanceMonitor.timeAction('Card Search', loadEnvironmentConfig),
  // On a slow line it takes longer than any other may.
  'page texts': async otherPages => {
    void Promise.all([otherPages, prefetchGlobalContent()]).then(([{ updateSavedBrands }]) => updateSavedBrands());
  },
  'crash reports': CrashLog.start,
  'identity service': OktaServiceApi.initialize,
  'bot protection': startBotProtection,
  'device data': fetchDevicePayload,
  'session id': SecureStorageService.renewSessionId,
  'available brands': fetchBrandConfig,
  'other pages': otherPages => otherPages,
};

type OtherPages = Pick<typeof import('@/later'), 'updateSavedBrands'>;

/** The texts are there first, and may not bring the other pages sooner than these come by themselves. */
export function startServices(otherPages: Promise<OtherPages>) {
  watchLifecycle();
  nameBrowserTab(() => texts.appNameText);
  ApiErrorMapper.source = errorTexts;
  quietTime.isNow = () => !OverlayRegistry.isBusy;
  wordsMayChange.isNow = () => (session.isOpen ? isOnlyHomeOpen() : !FindMyAccountRoutes.isRegistering());
  wordsMayChange.isBeforeConsent = () => allPages(router.tree).every(({ route }) => !route.prepare);
  // First, because it times the others.
  void startAnalytics();
  for (const [name, start] of Object.entries(services)) void startStep(name, () => start(otherPages));
}

const texts = pageTexts('secureHomePage', { appNameText: text('app-name-text', 'Tessel Mobile') });
