import { fetchClientVariables } from '@/content/clientVariables';
import { errorMessages } from '@/content/contentLists';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { controllerOf } from '@/core/scopes/useController';
import { waitBriefly } from '@/core/session/unlessLoggedOut';
import { IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';
import { showLoginError, showLoginRefusal } from '../components/showLoginError';
import { askIdentityProvider } from '../data/askIdentityProvider';
import { LoginController } from './LoginController';
import { type NextStep, openAccount } from './openAccount';

/** Asks the identity provider and goes as far as it lets us. Call it below a loader. */
export async function signInWithPassword(username: string, passcode: string): Promise<NextStep> {
  const identifier = `${username}@${CurrentBrand.publicSiteName}`;
  const answer = await askIdentityProvider(() =>
    // A password from a note brings a blank along. An older one may have some inside.
    OktaServiceApi.authorization(true, { identifier, passcode: passcode.trim(), rememberMe: true }),
  );
  if (!answer.isRight()) return () => showLoginError(answer.value.message, 'password');

  const reply = answer.value;
  const { screenName, errorType, phoneNumber: phonenumber, email } = reply;
  const isAccepted = reply.resultType !== 'FAILURE';
  if (isAccepted && screenName === 'Success_Screen') {
    return openAccount(reply, { username, loginType: 'password', isMFALogin: false });
  }
  if (isAccepted && screenName === 'Select_Authentication_Screen') {
    void fetchClientVariables('global');
    // It has done its part: whoever comes back from the page for the code types it anew.
    controllerOf(LoginController).setPassword('');
    return () => IdCodeRoutes.pushRequestIdCode({ phonenumber, email, from: 'login', username });
  }
  console.info(`Okta:: Display::::${errorType}`);
  void postUserActivityLog('LOGINFAIL', username);
  // A new phone may not have the bank's words yet. Without them a wrong password would read as our fault.
  if (errorMessages.value.length === 0) await waitBriefly(errorMessages.fetch());
  return () => showLoginRefusal(errorType);
}
