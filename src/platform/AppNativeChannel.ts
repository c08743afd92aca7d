import { nativeHost } from './nativeHost';

/** The app's own native side: what no SDK with a service of its own provides. */
export const AppNativeChannel = {
  /** What Sentiq, the bank's fraud check, has collected about this phone. */
  sentiqPayload: () => nativeHost.call('native.sentiqPayload', []),

  /** The phone's address in its network; empty without one. */
  async deviceIpAddress(): Promise<string> {
    return String((await nativeHost.call('native.deviceIpAddress', [])) ?? '');
  },

  /** Asks for the face or finger that opens the phone's own key of this name; without `login` that key is made anew. */
  checkUserBiometric: (request: { key: string; login: boolean }) =>
    nativeHost.call('native.checkUserBiometric', [request]),

  /** What the app before this one has kept in its own secure store: texts by their keys there. */
  olderSecrets: () => nativeHost.call('native.olderSecrets', []),
  deleteOlderSecrets: () => nativeHost.call('native.deleteOlderSecrets', []),

  /** On Android all web views share what their pages keep, `incognito` or not. */
  clearWebViews: () => nativeHost.call('native.clearWebViews', []),

  /** Opens the camera; `onCardScan` hears what it reads. */
  showCardScanner: (request: { requiresExpireDate: boolean; cardScanTitle: string; cardScanInfo: string }) =>
    nativeHost.call('native.showCardScanner', [request]),
  // Spelled so by the native side.
  onCardScan: (handler: (card: Record<string, unknown>) => void) =>
    nativeHost.listen('native.didRecieveCardScanStatus', ([card]) => handler(Object(card))),

  /** Tells the feedback survey what is going on, so that it can ask for a rating. */
  showRating: (request: Record<string, unknown>) => nativeHost.call('native.showRating', [request]),
  showSurvey: (formId: string) => nativeHost.call('native.showMedalliaSurvey', [formId]),
  onSurveyReply: (handler: (reply: Record<string, unknown>) => void) =>
    nativeHost.listen('native.medalliaSurveyResponse', ([reply]) => handler(Object(reply))),
};
