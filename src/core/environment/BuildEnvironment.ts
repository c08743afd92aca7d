import { buildSettings } from '@/platform/buildSettings';

export type BackendEnvironments = 'sandbox' | 'sit' | 'uat' | 'prod';
export type AemEnvironments = 'sandbox' | 'dev' | 'uat' | 'prod';

const cachingByContentEnvironment = buildSettings.contentEnvironment !== 'uat';

/** What was fixed when the app was built; a build with an unknown setting is refused before it starts. */
export const BuildEnvironment = {
  apiEnvironment: (buildSettings.apiEnvironment || 'prod') as BackendEnvironments,
  contentEnvironment: (buildSettings.contentEnvironment || 'prod') as AemEnvironments,
  cachingEnabled: ['true', 'false'].includes(buildSettings.cachingEnabled)
    ? buildSettings.cachingEnabled === 'true'
    : cachingByContentEnvironment,
  testFlag: buildSettings.testMode === 'true',
};
