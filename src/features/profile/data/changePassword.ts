import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { ApiErrorMapper, errorBodyOf } from '@/core/network/ApiErrorMapper';
import { ApiFailure } from '@/core/network/ApiFailure';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { jsonAt } from '@/core/records/json';
import { type Either, left, right } from '@/core/result/Either';
import { currentPasswordTexts } from '../texts/editPasswordTexts';
import { refusedPasswordTexts } from '../texts/refusedPasswordTexts';

/** The current password is another one. */
export class WrongPasswordFailure extends ApiFailure {}

/** The new password is not taken; the message says why. */
export class RefusedPasswordFailure extends ApiFailure {}

/** Goes to the identity provider itself, which alone knows passwords. */
export const changePassword = (oldPassword: string, newPassword: string) =>
  PerformanceMonitor.timeAction('Edit Password', () =>
    // As at the sign-in, without the blank that a note adds.
    api.post(ApiUrlBuilder.changePasswordUrl, { oldPassword: oldPassword.trim(), newPassword }, ignoreAnswer, {
      headers: ApiUrlBuilder.buildIdentityHeaders,
      check: checkPasswords,
    }),
  );

function checkPasswords(response: HttpResponse): Either<ApiFailure, HttpResponse> {
  if (response.status === 204) return right(response);
  const checked = ApiErrorMapper.checkResponse(response);
  if (checked.isRight()) return checked;
  const error = errorBodyOf(response);
  const code = jsonAt(error, 'errorCode');
  if (code !== 'E0000001') return checked;
  const { recentPasswordChangeError, tooRecentPasswordChangeError } = refusedPasswordTexts;
  switch (jsonAt(error, 'errorCauses', 0, 'errorSummary')) {
    case 'password: Old Password is not correct':
      return left(new WrongPasswordFailure(currentPasswordTexts.wrongError, code, response.status));
    case 'password: Password has been used too recently':
      return left(new RefusedPasswordFailure(recentPasswordChangeError, code, response.status));
    case 'password: Password has been changed too recently': {
      const message = ContentPlaceholders.fillPlainText(tooRecentPasswordChangeError);
      return left(new RefusedPasswordFailure(message, code, response.status));
    }
    default:
      return checked;
  }
}
