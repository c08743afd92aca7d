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
  /** Ties the enrollment to the account that was found. */
  aluToken: string;
}

/** What has become of an offer, and how texts name the kind of protection. */
interface OfferResult {
  outcome: 'enrolled' | 'failed' | 'declined';
  label: string;
}

/** Offers payment protection before sign-in to those who may have it; undefined when there is none for them. */
export async function offerAccountVantel(offer: AccountVantelOffer): Promise<OfferResult | undefined> {
  const { eligibility, reason, aluToken } = offer;
  const type = offeredType(eligibility);
  if (type === 'none') return undefined;
  await withLoader(() => loadOfferTexts(eligibility.privateSiteName));

  const enrollment = new PreloginEnrollment(type, reason, aluToken);
  const { label } = enrollment;
  const choice = await showAccountVantelOffer({ type, label });
  if (choice !== 'learnMore') {
    enrollment.track('Enroll In Account Vantel Prompt Cancel', 'Account Vantel Teaser');
    return { outcome: 'declined', label };
  }
  enrollment.track('Enroll in Account Vantel Prompt Learn More', 'Account Vantel Teaser');
  const isEnrolled = await showPreloginTerms(enrollment);
  if (isEnrolled) return { outcome: 'enrolled', label };
  enrollment.track('Account Vantel Enrollment Not Now', 'Account Vantel Modal');
  enrollment.remindOfProblem();
  return { outcome: enrollment.problem ? 'failed' : 'declined', label };
}
