import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import type { AccountVantelStatus } from '@/core/account/AccountDetailsNotifier';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSettings } from '@/core/models/AccountSettings';
import { ApiFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { api } from '@/core/network/api';
import { outcomeOf } from '@/core/network/outcomeOf';
import { entryOf } from '@/core/records/json';
import { nested, record, text } from '@/core/records/record';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { accountVantelNewsTexts } from '../texts/accountVantelPageTexts';

const path = '/account/account-vantel';

const AccountVantelChange = record('AccountVantelEnrollResponse', {
  accountVantelPendingAction: text(),
  accountSettings: nested(AccountSettings),
});

/** What the bank calls a change that it is working on. That takes up to two days, in which it takes no other. */
const pendingActions: Record<string, AccountVantelStatus> = { E: 'enroll', U: 'unEnroll' };

/** What becomes of the payment protection by a change that is under way. */
export function pendingStatus(profile = controllerOf(ProfileController).profileInfo.value) {
  return entryOf(pendingActions, profile?.accountVantelPendingAction ?? '');
}

/**
 * Enrolls the account or ends that, and lets every page say so. Call it below a loader: when the bank has not answered,
 * it is asked what has become of the change.
 */
export async function changeAccountVantel(wanted: AccountVantelStatus): Promise<Either<ApiFailure, true>> {
  const isEnrollment = wanted === 'enroll';
  const answer = await PerformanceMonitor.timeAction(`${isEnrollment ? 'Enroll' : 'Unenroll'} Account Vantel`, () =>
    isEnrollment ? api.post(path, { reason: '' }, AccountVantelChange) : api.put(path, undefined, AccountVantelChange),
  );
  // The bank may have accepted the request and done nothing.
  const change = answer.flatMap(({ accountVantelPendingAction: pending, accountSettings }) => {
    const status = accountSettings.accountVantelEnrollmentStatus.toLowerCase();
    const isDone = pending !== '' && status === wanted.toLowerCase();
    return isDone ? right(pending) : left(new ApiFailure(technicalGlitch, undefined, 200));
  });

  const profile = controllerOf(ProfileController);
  const account = controllerOf(SharedDataRepository);
  const outcome = await outcomeOf(change, profile.profileInfo, () => pendingStatus() === wanted, [account]);
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return left(new ApiFailure(accountVantelNewsTexts.outcomeUnknown));
  change.ifRight(accountVantelPendingAction => profile.update({ accountVantelPendingAction }));
  account.updateSettings({ accountVantelEnrollmentStatus: wanted });
  return right(true);
}
