import { BuildEnvironment } from './BuildEnvironment';

/** Switches native services off where a test wants to do without them. */
export const TestMode = {
  /** Set by single tests only: running under a test runner must not change what the app does, or tests prove nothing. */
  isTestRunner: false,

  /** The build's own test switch leaves requests unmonitored, but every native service on. */
  get isActive(): boolean {
    return BuildEnvironment.testFlag || TestMode.isTestRunner;
  },
};
