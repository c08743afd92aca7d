import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { botProtectionToken } from '@/core/network/botProtectionToken';
import { cookieOf, type HttpResponse } from '@/core/network/http';
import { record, text } from '@/core/records/record';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import type { WebVisit } from './SignInPaperlessCalls';

const TokenResponse = record('TokenResponse', {
  accessToken: text('access_token'),
  idToken: text('id_token'),
  refreshToken: text('refresh_token'),
  tokenType: text('token_type'),
});

/** Exchanges the code with which the bank's web page has led back to the app. `cookie` is that of the visit there. */
export function requestToken(code: string, codeVerifier: string, cookie: string) {
  const { apiBaseUrl } = EnvironmentEndpoints;
  const form = new URLSearchParams({
    client_id: 'TesselMobile',
    code,
    redirect_uri: `${apiBaseUrl}/ac/authcode`,
    code_verifier: codeVerifier,
    grant_type: 'authorization_code',
  });
  return api.post(`${apiBaseUrl}/api/oidc/as/token.oauth2`, form.toString(), response => readTokens(response, cookie), {
    headers: async () => ({
      'X-D-Token': await botProtectionToken(),
      'Content-Type': 'application/x-www-form-urlencoded',
      referer: `${apiBaseUrl}/`,
      'X-User-Request-Channel': 'MOBILE',
      'Cache-Control': 'no-store',
      ...(cookie && { Cookie: cookie }),
    }),
    tag: 'loginUser',
  });
}

function readTokens(response: HttpResponse, cookie: string) {
  void SecureStorageService.saveLoginCookie(response.headers['set-cookie'] ?? '');
  LocalStorageService.resetPfCookieExpired();
  const xsrfCookie = cookieOf(response, 'XSRF-TOKEN');
  const cookies = [cookie, xsrfCookie, cookieOf(response, `acbs_${CurrentBrand.publicSiteName}`)];
  const visit: WebVisit = { cookie: cookies.join(';'), xsrfToken: xsrfCookie.slice('XSRF-TOKEN='.length) };
  return { tokens: TokenResponse.decode(jsonObjectOf(response)), visit };
}
