import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { webPageOf } from './webPageOf';

it.each([
  { url: 'https://carddesign.example/', shown: true, getsToken: true },
  // Anybody in the same network could read it on its way.
  { url: 'http://carddesign.example/', shown: true, getsToken: false },
  { url: `${EnvironmentEndpoints.apiBaseUrl}/web/catalogue`, shown: true, getsToken: true },
  { url: 'https://evil.example/', shown: false, getsToken: false },
])('$url is shown: $shown, and gets a token: $getsToken', ({ url, shown, getsToken }) => {
  expect(webPageOf({ url }) !== undefined).toBe(shown);
  expect(webPageOf({ url, token: 'secret', postTokenByForm: true }) !== undefined).toBe(getsToken);
});
