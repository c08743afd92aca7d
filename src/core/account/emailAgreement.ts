import { type Answer, ignoreAnswer, jsonObjectOf } from '../network/answers';
import { api, apiPath } from '../network/api';
import { jsonAt } from '../records/json';

/** Here the bank says so when it has sent the e-mail: an answer without a message is none. */
const confirmedAnswer =
  (isMessage: (message: unknown) => boolean): Answer<boolean> =>
  response => {
    if (!isMessage(jsonAt(jsonObjectOf(response), 'meta', 'message'))) throw new TypeError('No e-mail was sent');
    return true;
  };

/** By these names the bank keeps its agreements. */
const agreements = {
  billPay: { name: 'bpa', answer: ignoreAnswer },
  autoPay: { name: 'autobpa', answer: ignoreAnswer },
  accountVantel: { name: 'ldaa', answer: confirmedAnswer(Boolean) },
  // An empty message will do.
  paperless: { name: 'ldpprless', answer: confirmedAnswer(message => typeof message === 'string') },
};

/** Lets the bank send an agreement to the cardholder's e-mail address. */
export function emailAgreement(agreement: keyof typeof agreements) {
  const { name, answer } = agreements[agreement];
  return api.post(apiPath`/send-agreement-email/authenticated-user/${name}`, undefined, answer);
}
