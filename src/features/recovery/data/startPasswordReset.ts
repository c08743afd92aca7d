import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { ApiFailure } from '@/core/network/ApiFailure';
import { OktaError } from '@/core/network/OktaError';
import { type Either, left, right } from '@/core/result/Either';
import { askIdentityProvider } from '@/features/sign-in/data/askIdentityProvider';
import type { IdCodeRouteArgs } from '@/navigation/destinations/IdCodeRoutes';
import { OktaServiceApi } from '@/platform/OktaServiceApi';

/** Opens a way to a new password, and tells where the one-time code for it can go: perhaps nowhere. */
export async function startPasswordReset(username: string): Promise<Either<ApiFailure, IdCodeRouteArgs>> {
  const answer = await askIdentityProvider(async () => {
    const opened = await OktaServiceApi.authorization(false);
    if (opened.resultType !== 'SUCCESS') return opened;
    // The identity provider tells capitals apart, people do not.
    return OktaServiceApi.validateUsername(`${username.toLowerCase()}@${CurrentBrand.publicSiteName}`);
  });
  if (!answer.isRight()) return left(answer.value);
  const { resultType, errorType, email, phoneNumber } = answer.value;
  if (resultType === 'SUCCESS') return right({ from: 'forgot', username, email, phonenumber: phoneNumber });
  if (errorType === OktaError.resetPasswordNotAllowedCode) return right({ from: 'forgot', username });
  return left(new ApiFailure());
}
