import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ignoreAnswer, jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';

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
    api.post('/profile/confirm-email', undefined, answer => jsonObjectOf(answer).emailConfirmationStatus === 'C'),
  );
