import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiErrorMapper, errorBodyOf } from '@/core/network/ApiErrorMapper';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { ignoreAnswer, jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { jsonAt } from '@/core/records/json';
import { type Either, right } from '@/core/result/Either';

const requestConfirmation = (type: 'mobile' | 'email') =>
  api.post('/profile/generate-email-or-phone-token', { type }, ignoreAnswer);

/** Goes to the mobile phone that the bank knows, and ends an older one. */
export const sendPhoneCode = () =>
  PerformanceMonitor.timeAction('Generate Unique ID Code', () => requestConfirmation('mobile'));

export const confirmPhone = (token: string) =>
  PerformanceMonitor.timeAction('Edit Phone - Confirmation Message', () =>
    api.post('/profile/confirm-phone', { token }, ignoreAnswer),
  );

/** Goes to the address that the bank knows. */
export const sendEmailLink = () =>
  PerformanceMonitor.timeAction('Generate Email Link', () => requestConfirmation('email'));

/** Whether somebody has followed the link. */
export const isEmailConfirmed = () =>
  PerformanceMonitor.timeAction('Edit Email - Confirmation Message', () =>
    api.post('/profile/confirm-email', undefined, answer => jsonObjectOf(answer).emailConfirmationStatus === 'C', {
      check: checkConfirmation,
    }),
  );

/** The bank may say so with the status of an error, too. */
function checkConfirmation(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  const status = jsonAt(errorBodyOf(response), 'emailConfirmationStatus');
  return typeof status === 'string' ? right(response) : ApiErrorMapper.checkResponse(response);
}
