import { BuildEnvironment } from '../environment/BuildEnvironment';

/** Forbids caches to answer in the place of a server, where the build wants that. */
export const cacheControl = (): Record<string, string> =>
  BuildEnvironment.cachingEnabled ? {} : { 'Cache-Control': 'no-cache' };
