/** The settings that are fixed when the app is built. Expo replaces each expression, so they are written out in full. */
export const buildSettings = {
  apiEnvironment: (process.env.EXPO_PUBLIC_API_ENVIRONMENT ?? '').toLowerCase(),
  contentEnvironment: (process.env.EXPO_PUBLIC_CONTENT_ENVIRONMENT ?? '').toLowerCase(),
  cachingEnabled: (process.env.EXPO_PUBLIC_CACHING_ENABLED ?? '').toLowerCase(),
  testMode: (process.env.EXPO_PUBLIC_TEST_MODE ?? '').toLowerCase(),
};
