import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { CrashLog } from '@/core/crash/CrashLog';
import { isJsonObject, type JsonObject, jsonAt } from '@/core/records/json';
import type { Either } from '@/core/result/Either';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { contentBoxOf } from '../contentStore';
import { documentMembers } from '../documents/ContentDocument';
import { isGlobalPage, SubCapabilityId } from '../SubCapabilityId';
import { ContentPaths } from './ContentPaths';
import { folderOf } from './contentPages';
import { fetchItem, NoDocumentError } from './fetchDocument';
import { watchSite } from './watchSite';

/**
 * Stores a page's current content, to be shown when the content store loads it next. On failure the stored copy
 * stays. A brand's page comes from the current brand's folder or from another `client`'s.
 */
export async function fetchPage(page: SubCapabilityId, client?: string): Promise<Either<Error, JsonObject>> {
  // The cardholder may switch brands before the answer comes.
  const box = contentBoxOf(page);
  const isItsSite = watchSite();
  const { isBrandUnificationEnabled } = LocalStorageService.readClientCapabilities();
  const name = SubCapabilityId[page];
  const folder = folderOf(page);
  const owner = isGlobalPage(page) ? 'global' : client || CurrentBrand.privateSiteName;
  const url = ContentPaths.pageUrl(owner, folder, name, page === 'accountVantelTypes' ? 'accountVantel' : undefined);

  const answer = await fetchItem(url, ...documentMembers);
  answer.fold(
    error => {
      if (!(error instanceof NoDocumentError)) return;
      void CrashLog.recordError(`failed getting aem for CapID:${folder}, SubID:${name}`, `failed AEM url: ${url}`);
    },
    document => {
      if (!isGlobalPage(page) && !isItsSite()) return;
      box.set(name, isBrandUnificationEnabled ? rewriteUnifiedBrandImages(document) : document);
    },
  );
  return answer;
}

const backgroundImages = [
  'reward-landing-page-background-image',
  'rewards-page-divider',
  'account-setting-background-image',
  'edit-profile-main-background',
  'account-setting-background-content-image',
  'billpay-landing-amount-option-bg-image',
  'payment-source-date-main-background',
  'billpay-confirmation-screen-background-image',
  'payment-info-screen-background-image',
  'rewards-detail-page-background',
  'rewards-program-details-background-image',
  'secure-home-auto-pay-bg',
  'automatic-payment-source-main-background',
  'billpay-payment-activity-background-image',
  'paperless-home-tile-wave',
  'paperless-home-tile-bg',
  'secure-home-bg-biometrics-face-id',
  'secure-home-bg-biometrics-touch-id-2',
  'secure-home-promo-plans-bg-image',
  'secure-home-add-to-wallet-image',
  'secure-home-wave-add-to-wallet',
  'paperless-home-tile-full-bg',
  'recent-reward-activity-page-background-image',
  'redeem-your-reward-doller--background-image',
  'brand-unification-secure-home-bg-image',
  'ytd-background-image',
];

/** Brands without a look of their own show the default brand's pictures in the background. */
function rewriteUnifiedBrandImages(document: JsonObject): JsonObject {
  const item = jsonAt(document, 'data', 'screenByPath', 'item');
  if (!isJsonObject(item) || !Array.isArray(item.images)) return document;
  const screenByPath = { item: { ...item, images: item.images.map(withDefaultBrand) } };
  return { ...document, data: { ...(document.data as JsonObject), screenByPath } };
}

function withDefaultBrand(image: unknown): unknown {
  const path = jsonAt(image, 'imageUrl', '_path');
  if (typeof path !== 'string' || !backgroundImages.includes(String(jsonAt(image, 'imageId')))) return image;
  return {
    ...(image as JsonObject),
    imageUrl: { _path: path.replace(/en\/[^/]+\/assets/, 'en/tesselcashback/assets') },
  };
}
