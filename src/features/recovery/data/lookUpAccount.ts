import { type CardOwner, identificationCodes } from '@/components/card-owner/CardOwner';
import { commonTexts } from '@/content/tables/commonTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import { jsonAt, parseJson } from '@/core/records/json';
import { type Either, left, right } from '@/core/result/Either';
import type { RegistrationArgs } from '@/navigation/destinations/FindMyAccountRoutes';
import { buildRegistrationHeaders } from './buildRegistrationHeaders';
import { registrationFailure, registrationGlitch, responseCodeOf } from './registrationErrors';

/** Finds the account of a card for somebody who has no online access yet. */
export function lookUpAccount(owner: CardOwner) {
  const request = {
    piNumber: owner.cardNumber,
    zipCode: owner.zipCode,
    identificationNumber: owner.identificationNumber,
    identificationType: identificationCodes[owner.identificationType],
  };
  return api.post('/security/registration/account-lookup', addEventData(request), readFoundAccount, {
    headers: buildRegistrationHeaders,
    check: checkLookup,
  });
}

function checkLookup(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  const refuse = (code: string, words: string) => left(registrationFailure(code, 'Register Look-Up', words));
  const { technicalGlitchError, creditcardAlreadyRegisteredError } = commonTexts;
  switch (responseCodeOf(response)) {
    case '00001040':
      return refuse('04059', technicalGlitchError);
    case '00001020':
      return refuse('00001020', technicalGlitchError);
    case '00001030': {
      // Texts, both of them.
      const isRegistered = claimOf(response, 'registered_user');
      if (isRegistered === 'false') return right(response);
      if (isRegistered === 'true') return refuse('00001030', creditcardAlreadyRegisteredError);
    }
  }
  return left(registrationGlitch(response));
}

const readFoundAccount = (response: HttpResponse): RegistrationArgs => ({
  'ALU-Token': response.headers.token,
  user_phone: String(claimOf(response, 'showPhone') === 'true'),
});

/** What the token of an answer says; it is a JSON Web Token. */
function claimOf({ headers }: HttpResponse, name: string) {
  const [, payload = ''] = (headers.token ?? '').split('.');
  return jsonAt(parseJson(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))), name);
}
