import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { ApiFailure } from '@/core/network/ApiFailure';
import { left } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { shareRunning } from '@/core/util/shareRunning';
import { CreditLimitIncreaseRoutes } from '@/navigation/destinations/CreditLimitIncreaseRoutes';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { showCreditLimitApproval } from '../components/showCreditLimitApproval';
import type { CreditLimitIncreaseResponse } from '../data/creditLimitIncrease';
import { creditLimitTexts as texts } from '../texts/creditLimitTexts';
import { requestMoreCredit } from './requestMoreCredit';

const pageName = 'Request Credit Limit Increase';

/** Asks for a higher credit limit with what somebody earns in a year. */
export class CreditLimitIncreaseController {
  readonly form = new FormState({ income: '' });

  /** It runs until the next page is there: whoever goes on tapping asks for nothing more. */
  readonly submit = shareRunning(async () => {
    const income = typedAmount(this.form.values.income);
    const isIncome = income !== undefined && income >= 0;
    if (!this.form.accept({ income: isIncome ? undefined : texts.incomeError }) || !isIncome) return;
    if (refuseDuringCardUpgrade()) return;
    track('Credit Limit Increase Requested');
    const outcome = await this.form.submit(() => askBank(income / 100), errorTexts.title);
    if (outcome === 'pending') {
      await CreditLimitIncreaseRoutes.replaceWithPending();
    } else if (outcome === 'unknown') {
      // The next try begins with the question whether there is a request already.
      router.pop();
      showErrorDialogWithHaptics(texts.unknown, texts.title);
    } else if (outcome) {
      await celebrate(outcome);
    }
  });
}

async function askBank(income: number) {
  if (!(await askBeforeAnother('moreCredit', controllerOf(AccountSummaryCache)))) return undefined;
  const names = { triggerAction: 'Credit Limit Increase', screenName: pageName };
  const answer = await FraudCheckRouter.send(() => withLoader(() => requestMoreCredit(income)), names);
  // People read the same after any failure: why the bank gives no credit is not for this page to tell.
  return !answer || answer.isRight() ? answer : left<ApiFailure>(new ApiFailure());
}

async function celebrate(figures: CreditLimitIncreaseResponse) {
  await controllerOf(BottomBarController).selectTab('home');
  track('Credit Limit Increase Approved');
  await showCreditLimitApproval(figures);
  await controllerOf(AccountSummaryCache).load();
}

const track = (action: string) => AdobeAnalyticsServices.adobeTrackAction(pageName, action, { loggedIn: true });
