import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { CreditLimitIncreaseRoutes } from '@/navigation/destinations/CreditLimitIncreaseRoutes';
import { noIncreaseTexts as texts } from '../texts/creditLimitTexts';

/** Leads to where people ask for more credit. Those who share their account have to call together. */
export async function openCreditLimitIncrease() {
  await loadEligibility();
  if (controllerOf(SharedDataRepository).value?.accountSettings.isJointCustomer) tell(texts.jointTitle, texts.joint);
  else await openUnlessIneligible();
}

/** Follows a link to it in the bank's texts, which lets everybody in who may ask. */
export async function followCreditLimitLink() {
  await loadEligibility();
  await openUnlessIneligible();
}

/** It may have changed since the sign-in. What cannot be loaded keeps nobody out: the bank decides in the end. */
const loadEligibility = () =>
  withLoader(() =>
    Promise.all([controllerOf(AccountSummaryCache).load(), controllerOf(ProfileController).profileInfo.load()]),
  );

async function openUnlessIneligible() {
  const isRequested = controllerOf(AccountSummaryCache).value?.credit.cliRequested;
  const { creditLimitEligibilityIndicator } = controllerOf(ProfileController).profileInfo.value ?? {};
  if (isRequested || creditLimitEligibilityIndicator === 'N') tell(texts.ineligibleTitle, texts.ineligible);
  else await CreditLimitIncreaseRoutes.pushRequest();
}

const tell = (title: string, html: string) => showAppErrorDialog(html, { title, neutralTitle: true });
