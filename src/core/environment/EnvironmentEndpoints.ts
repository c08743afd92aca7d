import { CurrentBrand } from '../brand/CurrentBrand';
import { BuildEnvironment } from './BuildEnvironment';
import hosts from './hosts.json';

const { apiEnvironment, contentEnvironment } = BuildEnvironment;

// A `require` behind the build setting keeps the sandbox's address out of every other build.
const sandboxAddress: string =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox' ? require('@/platform/sandboxAddress').sandboxAddress : '';

const baseUrl = (addresses: typeof hosts.api) =>
  apiEnvironment === 'sandbox' ? sandboxAddress : addresses[apiEnvironment];

/** Everything the app talks to. Base URLs have their scheme and no slash at the end. */
export const EnvironmentEndpoints = {
  apiBaseUrl: baseUrl(hosts.api),
  clientPropertiesBaseUrl: baseUrl(hosts.clientProperties),
  identityProviderBaseUrl: baseUrl(hosts.identityProvider),
  /** The bank's web site for everybody, where all of its cards are described. */
  publicSiteBaseUrl: baseUrl(hosts.publicSite),
  contentBaseUrl: contentEnvironment === 'sandbox' ? `${sandboxAddress}/content` : hosts.content[contentEnvironment],

  analyticsLaunchId: hosts.analyticsLaunchIds[contentEnvironment],
  experienceAnalyticsAccountId: hosts.recordings.accountId,
  experienceAnalyticsPropertyId: hosts.recordings.propertyId,

  /** The API's host without scheme, as content texts put it into their links. */
  get apiHost() {
    return EnvironmentEndpoints.apiBaseUrl.replace(/^https?:\/\//, '');
  },

  /** Where cardholders manage their account without the app. */
  get accountCenterUrl() {
    return `${EnvironmentEndpoints.apiBaseUrl}/ac`;
  },

  /** What the bot-protection SDK guards. */
  get challengeUrl() {
    return `${EnvironmentEndpoints.apiBaseUrl}${hosts.botProtectionPath}`;
  },

  // The bank expects these pages of its web site as referers.
  get accountProfileUrl() {
    return `${securePages()}/account-profile`;
  },
  get secureHomeUrl() {
    return `${securePages()}/home`;
  },
};

const securePages = () => `${EnvironmentEndpoints.apiBaseUrl}/ac/${CurrentBrand.privateSiteName}/secure`;
