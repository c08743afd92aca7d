import type { SandboxCopy } from '../SandboxCopy';

/**
 * The SDKs by which the bank learns how its app is used. What they receive is in the list of requests, such as
 * "/__sandbox/native/analytics.trackState".
 *
 * `POST /__sandbox/consent` with `{ "C0003": 0 }` makes a choice as the preference centre would: C0003 is for
 * analytics, C0002 for session replay; 0 refuses and 1 allows. Everything is allowed until then.
 */
export function addAnalytics(bank: SandboxCopy) {
  const received = [
    'analytics.initialize',
    'analytics.updateConfiguration',
    'analytics.trackState',
    'analytics.trackAction',
    'analytics.startAssuranceSession',
    'consent.showBanner',
    'native.showRating',
    'monitoring.start',
    'monitoring.applyPrivacyOptions',
    'monitoring.identifyUser',
    'monitoring.reportNavigation',
    'monitoring.reportValue',
    'monitoring.leaveAction',
    'replay.initialize',
    'replay.excludeScreens',
    'replay.setMasking',
    'replay.setConsent',
    'replay.setAttribute',
    'replay.reportScreen',
  ];
  for (const channel of received) bank.native(channel, () => null);

  // They cover the app with a page of their own, which the test build only names.
  const screens = {
    'consent.showPreferenceCenter': 'the privacy preference center',
    'native.showMedalliaSurvey': 'the feedback survey',
  };
  for (const [channel, name] of Object.entries(screens)) {
    bank.native(channel, () => {
      for (const listener of bank.listeners) listener({ channel: 'sandbox.screen', args: [name] });
    });
  }

  bank.native('analytics.bridgeVersion', () => '5.0.0');
  bank.native('monitoring.enterAction', () => crypto.randomUUID());
  bank.native('replay.sessionId', () => 'sandbox-session');

  const choices: Record<string, number> = { C0001: 1, C0002: 1, M0002: 1, C0003: 1, C0004: 1 };
  let isBannerDue = true;
  bank.native('consent.start', () => true);
  bank.native('consent.shouldShowBanner', () => isBannerDue);
  bank.native('consent.statusOf', (categoryId: string) => choices[categoryId]);

  bank.http.post('/__sandbox/consent', async c => {
    const chosen = await c.req.json<Record<string, number>>();
    Object.assign(choices, chosen);
    isBannerDue = false;
    for (const args of Object.entries(chosen)) {
      for (const listener of bank.listeners) listener({ channel: 'consent.changed', args });
    }
    return c.json({});
  });
}
