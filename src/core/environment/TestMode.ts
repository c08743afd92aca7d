import { BuildEnvironment } from './BuildEnvironment';

/** In test mode the bank's monitoring does not time requests. Nothing else changes, or tests would prove nothing. */
export const TestMode = {
  /** Set by single tests only; running under a test runner is not enough. */
  isTestRunner: false,

  get isActive(): boolean {
    return BuildEnvironment.testFlag || TestMode.isTestRunner;
  },
};
