import { buildSettings } from '@/platform/buildSettings';

export type BackendEnvironments = 'sandbox' | 'sit' | 'uat' | 'prod';
export type AemEnvironments = 'sandbox' | 'dev' | 'uat' | 'prod';

const { apiEnvironment, contentEnvironment, cachingEnabled, testMode } = buildSettings;

/** What was fixed when the app was built; app.config.ts refuses to build with an unknown environment. */
export const BuildEnvironment = {
  apiEnvironment: (apiEnvironment || 'prod') as BackendEnvironments,
  contentEnvironment: (contentEnvironment || 'prod') as AemEnvironments,
  /** Editors of the uat content want to see their changes at once. */
  cachingEnabled: cachingEnabled === 'true' || (cachingEnabled !== 'false' && contentEnvironment !== 'uat'),
  testFlag: testMode === 'true',
};

/** In test mode the bank's monitoring does not time requests. Nothing else changes, or tests would prove nothing. */
export const TestMode = {
  /** Set by single tests only; running under a test runner is not enough. */
  isTestRunner: false,

  get isActive(): boolean {
    return BuildEnvironment.testFlag || TestMode.isTestRunner;
  },
};
