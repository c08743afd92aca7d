/** Phones have no tabs, and the app has its name from the store. */
export const nameBrowserTab = (_appName: () => string) => {};
