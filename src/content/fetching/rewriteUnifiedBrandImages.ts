import { isJsonObject, type JsonObject, jsonAt } from '@/core/records/json';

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
export function rewriteUnifiedBrandImages(document: JsonObject): JsonObject {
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
