import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { botProtectionToken } from '@/core/network/botProtectionToken';

/** A sign-in on the bank's web page, which is known by its cookies instead of a token. */
export interface WebVisit {
  cookie: string;
  xsrfToken: string;
}

/** Keeps what somebody has chosen about paperless statements while signing in on the web page. */
export const SignInPaperlessCalls = {
  updatePaperless: (isPaperless: boolean, visit: WebVisit) =>
    PerformanceMonitor.timeAction('Enroll Paperless', () =>
      api.put(
        '/profile/preferences/paperless',
        { paperlessEnrollment: isPaperless ? 'ENROLL' : 'UNENROLL' },
        ignoreAnswer,
        { headers: () => headersOf(visit), tag: 'Paperless Enrollment' },
      ),
    ),

  sendAgreementEmail: (visit: WebVisit) =>
    PerformanceMonitor.timeAction('Enroll Paperless', () =>
      api.post('/send-agreement-email/authenticated-user/ldpprless', undefined, ignoreAnswer, {
        headers: () => headersOf(visit),
        tag: 'Email Paperless Enrollment',
      }),
    ),
};

async function headersOf({ cookie, xsrfToken }: WebVisit) {
  const { apiBaseUrl } = EnvironmentEndpoints;
  const client = CurrentBrand.publicSiteName;
  return {
    'Content-Type': 'application/json',
    Cookie: cookie,
    origin: apiBaseUrl,
    referer: `${apiBaseUrl}/ac/${client}/secure/account-profile`,
    'x-accountcenter-client': client,
    'X-XSRF-TOKEN': xsrfToken,
    'X-User-Request-Channel': 'MOBILE',
    'X-D-Token': await botProtectionToken(),
  };
}
