/*
 * Opens the settings pages by their full paths and hands arguments over as the extra of the page.
 * A push lays the page above the one on show, a replace takes that one's place, and go moves to
 * the list of authorized buyers.
 */
import type { PolicyTextKey } from '@/features/settings/controllers/policies';
import { router } from '../Router';
import type { AdditionalCardActivationArgs } from './CardActivationRoutes';

export interface PolicyDetailArgs {
  policyTextKey: PolicyTextKey;
}

export interface LockUnlockCardsArgs {
  accountId: string;
}

export interface AuthorizedBuyerAddedArgs {
  canAddMore: boolean;
}

export const SettingsRoutes = {
  pushProfile: () => router.push('/settings/profile'),
  pushBiometrics: () => router.push('/settings/biometrics'),
  pushCardDesign: () => router.push('/settings/card-design'),
  pushPoliciesAndTerms: () => router.push('/settings/privacy-policies-terms'),
  pushPolicyDetail: (args: PolicyDetailArgs) => router.push('/settings/policy-detail', args),
  pushAuthorizedBuyers: () => router.push('/settings/authorized-buyers'),
  goToAuthorizedBuyers: () => router.go('/settings/authorized-buyers'),
  pushAddAuthorizedBuyer: () => router.push('/settings/authorized-buyers/add'),
  // Replaced rather than pushed, so that adding several buyers in a row does not pile up one page
  // above another.
  replaceWithAddAuthorizedBuyer: () => router.replace('/settings/authorized-buyers/add'),
  replaceWithAuthorizedBuyerAdded: (args: AuthorizedBuyerAddedArgs) =>
    router.replace('/settings/authorized-buyers/add/success', args),
  /** Without a card it shows the first one. */
  pushLockAndUnlockCards: (args?: LockUnlockCardsArgs) => router.push('/settings/lock-and-unlock-cards', args),
  pushManageAutomaticPayment: () => router.push('/settings/manage-automatic-payment'),
  pushCardActivation: () => router.push('/settings/card-activation'),
  // The page on show gives way to this one, so "back" does not lead to the step before.
  replaceWithAdditionalCardActivation: (args: AdditionalCardActivationArgs) =>
    router.replace('/settings/card-activation/additional-card-activation', args),
};
