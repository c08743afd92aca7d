import { withLoader } from '@/components/loader/withLoader';
import { showAccountVantelOffer } from '../components/showAccountVantelOffer';
import { showPreloginTerms } from '../components/showPreloginTerms';
import {
  type AccountVantelEligibility,
  type EnrollReason,
  loadOfferTexts,
  offeredType,
} from '../data/preloginAccountVantel';
import { PreloginEnrollment } from './PreloginEnrollment';

export { AccountVantelEligibility } from '../data/preloginAccountVantel';

interface AccountVantelOffer {
  eligibility: AccountVantelEligibility;
  reason: EnrollReason;
  /** Ties the enrolment to the account that was found. */
  aluToken: string;
}

/** Offers payment protection before sign-in to those who may have it; true when somebody enrolls. */
export async function offerAccountVantel({ eligibility, reason, aluToken }: AccountVantelOffer): Promise<boolean> {
  const type = offeredType(eligibility);
  if (type === 'none') return false;
  await withLoader(() => loadOfferTexts(eligibility.privateSiteName));

  const enrollment = new PreloginEnrollment(type, reason, aluToken);
  const choice = await showAccountVantelOffer({ type, label: enrollment.label });
  if (choice !== 'learnMore') {
    enrollment.track('Enroll In Account Vantel Prompt Cancel', 'Account Vantel Teaser');
    return false;
  }
  enrollment.track('Enroll in Account Vantel Prompt Learn More', 'Account Vantel Teaser');
  const isEnrolled = await showPreloginTerms(enrollment);
  if (isEnrolled) return true;
  enrollment.track('Account Vantel Enrollment Not Now', 'Account Vantel Modal');
  enrollment.remindOfProblem();
  return false;
}
