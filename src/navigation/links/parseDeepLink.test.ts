import { parseDeepLink } from './parseDeepLink';

it.each([
  [
    'https://bank.example/home?publicSiteName=harbor&accountUrlName=jane',
    { kind: 'page', path: '/home', query: { publicSiteName: 'harbor', accountUrlName: 'jane' } },
  ],
  ['tesselmobile:///settings/alerts/history', { kind: 'page', path: '/settings/alerts/history', query: {} }],
  ['tesselmobile://fn/Assurance?adb_validation_sessionid=1', { kind: 'function', action: 'assurance' }],
  ['tesselmobile://app/fn/assurance', { kind: 'function', action: 'assurance' }],
  // Other schemes belong to everybody.
  ['https://fn/assurance', { kind: 'page', path: '/assurance' }],
  ['tesselmobile://fn', { kind: 'page', path: '' }],
  ['https://bank.example/VerifyStepUp?id=7', { kind: 'stepUp' }],
])('%s', (link, expected) => {
  expect(parseDeepLink(link)).toMatchObject(expected);
});

it.each(['', 'home'])('"%s" is no link', link => {
  expect(parseDeepLink(link)).toBeUndefined();
});
