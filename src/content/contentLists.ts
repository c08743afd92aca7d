import { BrandDataModel } from '@/core/brand/BrandModel';
import { ApiErrorModel } from '@/core/network/errorAnswers';
import { listOf, record } from '@/core/records/record';
import { ContentPaths } from './fetching/ContentPaths';
import { readOnboardingSlides } from './OnboardingAnimations';
import { StoredDocument } from './StoredDocument';

const AemApiErrorModel = record('AemApiErrorModel', { apiErrors: listOf(ApiErrorModel, 'errorMessageList') });

/** The brands to choose from, with their cards. */
export const cardSelector = new StoredDocument({
  key: 'cardSelectorDataHiveBoxKey',
  url: ContentPaths.cardListUrl,
  member: 'brandGridByPath',
  decode: BrandDataModel.decode,
  problems: {
    refused: 'Error occurred while fetching Card selector data from AEM : ',
    late: 'Timeout while calling Card selector data from AEM',
    failed: 'failed to get Card selector data from AEM',
  },
});

/** What to tell the cardholder for each of the bank's error codes. */
export const errorMessages = new StoredDocument({
  key: 'aemApiErrorContent',
  url: ContentPaths.errorMessagesUrl,
  member: 'errorMessageListByPath',
  decode: item => AemApiErrorModel.decode(item).apiErrors,
  problems: {
    refused: 'Error occurred while fetching API error contents from AEM : ',
    late: 'Timeout while calling AEM api error contents',
    failed: 'failed to get API error content from AEM',
  },
});

/** The slides that introduce the app. */
export const onboardingSlides = new StoredDocument({
  key: 'onBoardingAnimationHiveBoxKey',
  url: ContentPaths.onboardingAnimationUrl,
  member: 'onboardingAnimationsByPath',
  decode: readOnboardingSlides,
  problems: {
    refused: 'Error occurred while fetching Onboarding assets from AEM : ',
    late: 'Timeout while downloading onboarding assets from AEM',
    failed: 'failed to download onboarding asset',
  },
});

const alertList = (key: string, url: string) =>
  new StoredDocument({
    key,
    url,
    member: 'alertListByPath',
    decode: item => item,
    // One of them can close the app for maintenance.
    canBeTakenBack: true,
    problems: {
      refused: 'Error occurred while fetching alerts from AEM : ',
      late: 'Timeout while fetching alerts from AEM',
      failed: 'failed to get alerts from AEM',
    },
  });

/** Banners that everyone sees before signing in, as the server wrote them. */
export const publicAlerts = alertList('publicAlerts', ContentPaths.publicAlertsUrl);

/** Banners for signed-in cardholders, of whom each sees the ones that fit the account. */
export const secureAlerts = alertList('secureAlerts', ContentPaths.secureAlertsUrl);
