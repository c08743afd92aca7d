import { commonTexts } from '@/content/tables/commonTexts';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { botProtectionToken } from '@/core/network/botProtectionToken';
import { cookieOf, type HttpResponse } from '@/core/network/http';
import { toText } from '@/core/records/conversions';
import { jsonAt } from '@/core/records/json';
import { type Either, left, right } from '@/core/result/Either';

/** How a cardholder proves to be the owner of an account whose user name or password is forgotten. */
export interface UsernameLookupRequest {
  userNameOrAccountNumber: string;
  zipCode: string;
  identificationNumber: string;
  identificationType: string;
}

interface FoundUser {
  userName: string;
  /** Ties the steps that follow to this look-up. */
  cookie: string;
}

const path = '/security/usernames/lookup';
const unknownUserCodes = ['00001350', '00001010', '400'];

export function lookupUsername(request: UsernameLookupRequest): Promise<Either<ApiFailure, FoundUser>> {
  console.info(`OKTA_URI::::${ApiUrlBuilder.apiUri(path)}`);
  return api.post(path, request, readFoundUser, {
    headers: buildLookupHeaders,
    check: checkLookup,
    tag: 'Forgot Username',
  });
}

const buildLookupHeaders = async () => ({
  'X-User-Request-Channel': 'MOBILE',
  'Content-Type': 'application/json',
  clientname: CurrentBrand.publicSiteName,
  'X-D-Token': await botProtectionToken(),
});

// The answer's body tells whether somebody was found; its status does not. Without a name nobody was.
function checkLookup(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  const json = jsonObjectOf(response);
  if (json.responseType === 'SUCCESS' && toText(json.userName)) return right(response);
  const code = toText(json.statusCode ?? json.responseCode ?? jsonAt(json, 'response', 0, 'responseCode'));
  const isUnknown = code !== undefined && unknownUserCodes.includes(code);
  return left(new ApiFailure(isUnknown ? commonTexts.userNotFoundError : undefined, code, response.status));
}

const readFoundUser = (response: HttpResponse): FoundUser => ({
  userName: toText(jsonObjectOf(response).userName) ?? '',
  cookie: cookieOf(response, 'PF'),
});
