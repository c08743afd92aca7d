import type { buildSettings } from '@/platform/buildSettings';
import type * as Brands from '../brand/BrandRepository';
import type * as Environment from './BuildEnvironment';
import type * as Endpoints from './EnvironmentEndpoints';

/** The app's view of the bank in a build with these settings. */
function buildWith(settings: Partial<typeof buildSettings>) {
  jest.resetModules();
  const empty = { apiEnvironment: '', contentEnvironment: '', cachingEnabled: '', testMode: '' };
  jest.doMock('@/platform/buildSettings', () => ({ buildSettings: { ...empty, ...settings } }));
  return {
    ...(require('./BuildEnvironment') as typeof Environment),
    ...(require('./EnvironmentEndpoints') as typeof Endpoints),
    ...(require('../brand/BrandRepository') as typeof Brands),
  };
}

it('talks to the production servers when nothing is set', () => {
  const { BuildEnvironment, EnvironmentEndpoints } = buildWith({});

  expect(BuildEnvironment).toEqual({
    apiEnvironment: 'prod',
    contentEnvironment: 'prod',
    cachingEnabled: true,
    testFlag: false,
  });
  expect(EnvironmentEndpoints).toMatchObject({
    apiHost: 'mobile.tesselfinancial.example',
    clientPropertiesBaseUrl: 'https://mobile.tesselfinancial.example',
    identityProviderBaseUrl: 'https://identity.tesselfinancial.example',
    contentBaseUrl: 'https://content.tesselfinancial.example',
  });
});

it('chooses account servers and content servers apart from each other', () => {
  const { EnvironmentEndpoints } = buildWith({ apiEnvironment: 'sit', contentEnvironment: 'uat' });

  expect(EnvironmentEndpoints).toMatchObject({
    apiBaseUrl: 'https://sit-mobile.tesselfinancial.example',
    contentBaseUrl: 'https://uat-content.tesselfinancial.example',
    analyticsLaunchId: 'tessel/mobile/launch-staging',
  });
});

it.each([
  { contentEnvironment: 'uat', cachingEnabled: '', expected: false },
  { contentEnvironment: 'uat', cachingEnabled: 'true', expected: true },
  { contentEnvironment: 'dev', cachingEnabled: '', expected: true },
  { contentEnvironment: 'prod', cachingEnabled: 'false', expected: false },
])('caches or not: %j', ({ expected, ...settings }) => {
  expect(buildWith(settings).BuildEnvironment.cachingEnabled).toBe(expected);
});

it('names the pages of the brand that is current now', () => {
  const { BrandRepository, EnvironmentEndpoints } = buildWith({});
  expect(EnvironmentEndpoints.secureHomeUrl).toBe(
    'https://mobile.tesselfinancial.example/ac/tesselcashback/secure/home',
  );

  BrandRepository.setPrivateSiteName('harbor');

  expect(EnvironmentEndpoints.accountProfileUrl).toBe(
    'https://mobile.tesselfinancial.example/ac/harbor/secure/account-profile',
  );
});
