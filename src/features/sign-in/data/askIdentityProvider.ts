import { CrashLog } from '@/core/crash/CrashLog';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';
import { type ApiFailure, NetworkFailure } from '@/core/network/ApiFailure';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { type Either, left, right } from '@/core/result/Either';
import { NativeHostError } from '@/platform/nativeHostTypes';
import type { IdentityReply } from '@/platform/OktaServiceApi';

/** Undefined while the bank can be reached. */
export const findNetworkFailure = async () =>
  (await ConnectivityChecker.isConnected()) ? undefined : new NetworkFailure(ApiErrorMapper.source.networkText);

/** Takes a step with the identity provider. The right side is what it answers, be that a yes or a no. */
export async function askIdentityProvider(
  step: () => Promise<IdentityReply>,
): Promise<Either<ApiFailure, IdentityReply>> {
  try {
    return right(await step());
  } catch (error) {
    // The SDK's own message may quote what somebody has typed.
    if (error instanceof NativeHostError) void CrashLog.recordError('mfa authentication PlatformException', error.code);
    else void CrashLog.recordError('mfa authentication Exception', error);
    // The SDK does not tell a broken connection from other faults.
    return left((await findNetworkFailure()) ?? ApiErrorMapper.mapException(error));
  }
}
