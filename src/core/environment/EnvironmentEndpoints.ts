import { BuildEnvironment } from './BuildEnvironment';

// A `require` behind the build setting keeps the sandbox's address out of every other build.
const sandboxAddress: string =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox' ? require('@/platform/sandboxAddress').sandboxAddress : '';

const apiBaseUrls = {
  sandbox: sandboxAddress,
  sit: 'https://sit-mobile.tesselfinancial.example',
  uat: 'https://uat-mobile.tesselfinancial.example',
  prod: 'https://mobile.tesselfinancial.example',
};

const clientPropertiesBaseUrls = {
  ...apiBaseUrls,
  sit: 'https://sit-enterprise-api.tesselfinancial.example',
  uat: 'https://uat-enterprise-api.tesselfinancial.example',
};

const contentBaseUrls = {
  sandbox: `${sandboxAddress}/content`,
  dev: 'https://dev-content.tesselfinancial.example',
  uat: 'https://uat-content.tesselfinancial.example',
  prod: 'https://content.tesselfinancial.example',
};

/** The addresses of everything the app talks to, without a slash at the end. */
export const EnvironmentEndpoints = {
  apiBaseUrl: apiBaseUrls[BuildEnvironment.apiEnvironment],
  clientPropertiesBaseUrl: clientPropertiesBaseUrls[BuildEnvironment.apiEnvironment],
  contentBaseUrl: contentBaseUrls[BuildEnvironment.contentEnvironment],

  /** What the bot-protection SDK guards. */
  get challengeUrl() {
    return `${EnvironmentEndpoints.apiBaseUrl}/Kq7TzR2mWd9XvB4n/v1/challenge`;
  },
};
