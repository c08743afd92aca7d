import { commonTexts } from '@/content/tables/commonTexts';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ignoreAnswer, jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { botProtectionToken } from '@/core/network/botProtectionToken';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import { OktaError } from '@/core/network/OktaError';
import { nested, record } from '@/core/records/record';
import { type Either, left, right } from '@/core/result/Either';
import { AccountVantelEligibility } from '@/features/enrolments/data/preloginAccountVantel';
import { editUsernameTexts } from '@/features/profile/texts/editUsernameTexts';
import { buildRegistrationHeaders } from './buildRegistrationHeaders';
import { registrationFailure, registrationGlitch, responseCodeOf } from './registrationErrors';

interface RegistrationRequest {
  username: string;
  email: string;
  password: string;
  paperless: boolean;
  /** Ten digits; only of those whom the bank asks for it. */
  phone?: string;
}

const RegistrationResponse = record('RegistrationResponse', { accountVantel: nested(AccountVantelEligibility) });

/** True when nobody has the user name. `token` is that of the account that was found. */
export const verifyUser = (token: string, username: string) =>
  api.get('/security/registration/verify-user', ignoreAnswer, {
    query: { username, clientName: CurrentBrand.publicSiteName },
    headers: async () => ({ 'ALU-Token': token, 'X-D-Token': await botProtectionToken() }),
    check: checkUser,
  });

function checkUser(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  const code = responseCodeOf(response);
  if (code === '00001460') return right(response);
  return left(
    code === '00001420' ? new ApiFailure(editUsernameTexts.takenError, code, 200) : registrationGlitch(response),
  );
}

/** Creates the online access. After a failure without an answer the bank may have done it. */
export const registerUser = (token: string, request: RegistrationRequest) =>
  api.post('/security/registration/register', addEventData(request), readRegistration, {
    headers: async () => ({ 'ALU-Token': token, ...(await buildRegistrationHeaders()), channel: 'MOBILE APP' }),
    check: checkRegistration,
  });

const done = '00001160';
const doneWithoutPaperless = '00001140';

function checkRegistration(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  const code = responseCodeOf(response);
  if (code === done || code === doneWithoutPaperless) return right(response);
  const refuse = (shown: string, words: string, otherTagId?: string) =>
    left(registrationFailure(shown, 'Create Account', words, otherTagId));
  if (code === passwordRefused) return refuse(code, commonTexts.registrationPasswordError);
  const known = OktaError.messageCodeForResponse(code);
  return known ? refuse(known, commonTexts.technicalGlitchError, systemErrorTag) : left(registrationGlitch(response));
}

/** The words for all refusals that have none of their own. */
const systemErrorTag = 'registration-authentication-system-error-message';

/** The bank does not take the password. */
export const passwordRefused = '00001400';
/** The agreement could not be recorded: the account has to be found anew. */
export const agreementFailed = '01170';

export interface Registration {
  /** Statements come by e-mail from now on, where that was wanted. */
  isPaperlessDone: boolean;
  eligibility: AccountVantelEligibility;
}

const readRegistration = (response: HttpResponse): Registration => ({
  isPaperlessDone: responseCodeOf(response) === done,
  eligibility: RegistrationResponse.decode(jsonObjectOf(response)).accountVantel,
});
