import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import type { SharedData } from '@/core/models/SharedData';
import { ApiErrorMapper, errorBodyOf } from '@/core/network/ApiErrorMapper';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { HttpResponse } from '@/core/network/http';
import { jsonAt } from '@/core/records/json';
import { listOf, record, text } from '@/core/records/record';
import { left } from '@/core/result/Either';
import { capitalize } from '@/core/util/formatting/contacts';
import { readablePhone } from './phoneMask';

/** In the order in which the bank calls people. */
export const phoneTypes = ['MOBILE', 'HOME', 'WORK', 'OTHER'] as const;
type PhoneType = (typeof phoneTypes)[number];

/** Each as `readablePhone` writes it; empty for those that people do not have. */
export type PhoneNumbers = Record<PhoneType, string>;

export function phoneNumbersOf({ phones }: Pick<SharedData, 'phones'>): PhoneNumbers {
  const numbers = { MOBILE: '', HOME: '', WORK: '', OTHER: '' };
  for (const { type, number } of phones) {
    const known = phoneTypes.find(phoneType => phoneType === type.toUpperCase());
    if (known) numbers[known] = readablePhone(number);
  }
  return numbers;
}

/** Somebody has typed the code that went to the number. */
export const isMobileConfirmed = ({ accountSettings: account }: Pick<SharedData, 'accountSettings'>) =>
  account.isMobilePhoneConfirmed &&
  !account.isMobilePhoneStatusUnconfirmedOrPending &&
  !account.isMobilePhoneStatusUnconfirmedOrPendingOrNew;

/** The bank texts a code to the mobile phone then. */
export const changePhoneNumbers = (numbers: PhoneNumbers) => {
  const phoneList = phoneTypes.map(type => {
    const [phone1 = '', phone2 = '', phone3 = ''] = numbers[type].split('-');
    return { phone1, phone2, phone3, type };
  });
  return PerformanceMonitor.timeAction('Edit Phone', () =>
    api.post('/profile/phonewithconfirmation', addEventData({ phoneList }), ignoreAnswer, { check: checkNumbers }),
  );
};

const Refusal = record('Refusal', {
  invalidParams: listOf(record('InvalidParam', { name: text(), message: text() })),
});

/** "Mobile number is not valid." where the bank says which of them it refuses. */
function checkNumbers(response: HttpResponse) {
  const checked = ApiErrorMapper.checkResponse(response);
  const [invalid] = Refusal.decode(jsonAt(errorBodyOf(response), 'meta')).invalidParams;
  if (checked.isRight() || !invalid) return checked;
  const name = phoneTypes.some(type => type === invalid.name) ? `${capitalize(invalid.name)} ` : '';
  return left<ApiFailure, HttpResponse>(
    new ApiFailure(`${name}${lowerCased(invalid.message)}.`, undefined, response.status),
  );
}

/** "{{clientCsPhone}}" is known by its capitals. */
const lowerCased = (text: string) =>
  text.replace(/\{\{\w+\}\}|[^{]+/g, part => (part.startsWith('{') ? part : part.toLowerCase()));
