import type { ConfigContext } from 'expo/config';
import appConfig from './app.config';
import hosts from './src/core/environment/hosts.json';

const build = (api: string, content: string, others = {}) => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    ...others,
    EXPO_PUBLIC_API_ENVIRONMENT: api,
    EXPO_PUBLIC_CONTENT_ENVIRONMENT: content,
  });
  return appConfig({ config: { name: 'app' } } as ConfigContext);
};

afterEach(() => jest.restoreAllMocks());

it.each([
  ['', ''],
  ['UAT', 'dev'],
  ['sandbox', 'sandbox'],
])('builds for the environments "%s" and "%s"', (api, content) => {
  expect(build(api, content).name).toBe('app');
});

it.each([
  ['staging', '', 'EXPO_PUBLIC_API_ENVIRONMENT is "staging"'],
  ['', 'sit', 'EXPO_PUBLIC_CONTENT_ENVIRONMENT is "sit"'],
  ['Sandbox', 'sandbox', 'EXPO_PUBLIC_API_ENVIRONMENT is "Sandbox"'],
  ['prod', 'sandbox', 'for both environments or for neither'],
])('refuses to build for the environments "%s" and "%s"', (api, content, reason) => {
  expect(() => build(api, content)).toThrow(reason);
});

it('refuses to build with a switch that is neither on nor off', () => {
  expect(() => build('', '', { EXPO_PUBLIC_CACHING_ENABLED: 'no' })).toThrow('it must be true, false or empty');
});

it('refuses to build with a server that is not reached over https', () => {
  jest.replaceProperty(hosts.identityProvider, 'prod', 'http://identity.example');

  expect(() => build('', '')).toThrow('http://identity.example');
});
