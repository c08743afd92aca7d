import { expo } from '../../app.json';

/** "1.0.0": the version that this browser version was built from. */
export const appVersion: string = expo.version;
