import { ignoreAnswer } from '../network/answers';
import { api, apiPath } from '../network/api';

/** By these names the bank keeps its agreements. */
const agreements = { billPay: 'bpa', autoPay: 'autobpa', accountVantel: 'ldaa', paperless: 'ldpprless' } as const;

/** Lets the bank send an agreement to the cardholder's e-mail address. */
export const emailAgreement = (agreement: keyof typeof agreements) =>
  api.post(apiPath`/send-agreement-email/authenticated-user/${agreements[agreement]}`, undefined, ignoreAnswer);
