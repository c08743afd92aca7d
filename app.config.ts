import type { ConfigContext, ExpoConfig } from 'expo/config';
import hosts from './src/core/environment/hosts.json';

/** Expo asks here before every build and start, so one that would talk to unintended servers never begins. */
export default function appConfig({ config }: ConfigContext): Partial<ExpoConfig> {
  const api = chosenEnvironment('EXPO_PUBLIC_API_ENVIRONMENT', hosts.api);
  const content = chosenEnvironment('EXPO_PUBLIC_CONTENT_ENVIRONMENT', hosts.content);
  if ((api === 'sandbox') !== (content === 'sandbox')) {
    refuse('The sandbox is bank and content server in one: choose it for both environments or for neither.');
  }
  for (const setting of ['EXPO_PUBLIC_CACHING_ENABLED', 'EXPO_PUBLIC_TEST_MODE']) {
    const value = process.env[setting] ?? '';
    if (!/^(true|false)?$/i.test(value)) refuse(`${setting} is "${value}"; it must be true, false or empty.`);
  }
  const insecure = [hosts.api, hosts.clientProperties, hosts.identityProvider, hosts.content, hosts.publicSite]
    .flatMap(addresses => Object.values(addresses))
    .find(address => !address.startsWith('https://'));
  if (insecure) refuse(`The app talks over https only, but hosts.json has "${insecure}".`);

  // Expo takes src/app for the pages of its own router, which we don't use, and says so at every start.
  return { ...config, extra: { router: { root: 'unused' } } };
}

function chosenEnvironment(setting: string, addresses: Record<string, string>): string {
  const value = process.env[setting] || 'prod';
  // The sandbox is left out of a build by comparing its exact name; the others may be written in capitals.
  if (value === 'sandbox' || Object.hasOwn(addresses, value.toLowerCase())) return value;
  return refuse(
    `${setting} is "${value}"; it must be sandbox, ${Object.keys(addresses).join(', ')} or empty for prod.`,
  );
}

function refuse(reason: string): never {
  // Expo prints the stack, too, which would bury the sentence.
  throw Object.assign(new Error(reason), { stack: '' });
}
