import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { ApiFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { choosePaperless, type PaperlessPresentment } from '../data/preferences';
import { enrolledTexts, paperlessDoneTexts as texts } from '../texts/paperlessTexts';

export const isPaperless = ({ profile }: AccountSummaryModel) => profile.preferences.paperlessEnrollment;

/** Enrolls in paperless statements or leaves them, and all pages know it. Call it below a loader. */
export async function changePaperless(
  isWanted: boolean,
  presentment: PaperlessPresentment,
): Promise<Either<ApiFailure, true>> {
  const summary = controllerOf(AccountSummaryCache);
  const account = controllerOf(SharedDataRepository);
  const sent = await choosePaperless(isWanted ? 'ENROLL' : 'UNENROLL', presentment);
  // The bank may say that it has done the contrary.
  const answer = sent.flatMap<true>(isEnrolled =>
    isEnrolled === isWanted ? right(true) : left(new ApiFailure(technicalGlitch, undefined, 200)),
  );
  const outcome = await outcomeOf(answer, summary, known => isPaperless(known) === isWanted, [account]);
  if (!outcome.isRight()) return left(outcome.value);
  if (outcome.value === 'unknown') return left(new ApiFailure(enrolledTexts.outcomeUnknown));
  if (summary.value) summary.show({ ...summary.value, profile: { preferences: { paperlessEnrollment: isWanted } } });
  account.updateSettings({
    isPaperlessOnForAccount: isWanted,
    // Whoever has chosen is asked no more.
    displayPaperlessNagDuringLogin: false,
  });
  return right(true);
}

export function tellPaperlessEnrolled() {
  const isPastDue = controllerOf(SharedDataRepository).value?.accountSettings.isAccountPastDue;
  controllerOf(AlertBannerManager).addAlert({
    alertTitle: texts.title,
    content: isPastDue ? texts.pastDueMessage : texts.message,
    closeIconAccessibilityText: texts.close,
  });
}
