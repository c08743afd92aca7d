import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { BuildEnvironment } from '@/core/environment/BuildEnvironment';
import { api } from '@/core/network/api';
import { jsonObjectOf } from '@/core/network/answers';
import { botProtectionToken } from '@/core/network/botProtectionToken';
import type { HttpResponse } from '@/core/network/http';
import { record, text } from '@/core/records/record';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';

const TokenResponse = record('TokenResponse', {
  accessToken: text('access_token'),
  idToken: text('id_token'),
  refreshToken: text('refresh_token'),
  tokenType: text('token_type'),
});

/** Exchanges the code with which the bank's web page has led back to the app. */
export function requestToken(code: string, codeVerifier: string, cookie: string) {
  const { apiBaseUrl } = EnvironmentEndpoints;
  const form = new URLSearchParams({
    client_id: 'TesselMobile',
    code,
    redirect_uri: `${apiBaseUrl}/ac/authcode`,
    code_verifier: codeVerifier,
    grant_type: 'authorization_code',
  });
  return api.post(`${apiBaseUrl}/api/oidc/as/token.oauth2`, form.toString(), readTokens, {
    headers: async () => ({
      'X-D-Token': await botProtectionToken(),
      'Content-Type': 'application/x-www-form-urlencoded',
      referer: `${apiBaseUrl}/`,
      'X-User-Request-Channel': 'MOBILE',
      ...(BuildEnvironment.cachingEnabled ? {} : { 'Cache-Control': 'no-cache' }),
      ...(cookie && { Cookie: cookie }),
    }),
    tag: 'loginUser',
  });
}

function readTokens(response: HttpResponse) {
  void SecureStorageService.saveLoginCookie(response.headers['set-cookie'] ?? '');
  LocalStorageService.resetPfCookieExpired();
  return TokenResponse.decode(jsonObjectOf(response));
}
