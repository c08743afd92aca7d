import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { type CardOwner, noCardOwner } from '@/components/card-owner/CardOwner';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { errorMessages } from '@/content/contentLists';
import { commonTexts } from '@/content/tables/commonTexts';
import { isUnanswered } from '@/core/network/outcomeOf';
import { shareRunning } from '@/core/util/shareRunning';
import { FindMyAccountRoutes } from '@/navigation/destinations/FindMyAccountRoutes';
import { lookUpAccount } from '../data/lookUpAccount';
import { findMyAccountTexts } from '../texts/findMyAccountTexts';
import { askWhenConnected } from './askWhenConnected';
import { checkCardOwner } from './checkCardOwner';

/** Finds the account of somebody who wants to sign up. */
export class FindMyAccountController {
  readonly form = new FormState<CardOwner>(noCardOwner, { findErrors });

  constructor() {
    // A new phone may not have the bank's words yet. Without them a wrong ZIP code would read as our fault.
    if (errorMessages.value.length === 0) void errorMessages.fetch();
  }

  /** A second tap joins the first. */
  readonly submit = shareRunning(async () => {
    AdobeAnalyticsServices.adobeTrackAction('Find My Account', 'Registration Account Lookup Submit');
    const { form } = this;
    const owner = form.values;
    if (!form.accept(findErrors(owner))) return;
    await askWhenConnected(async () => {
      const answer = await PerformanceMonitor.timeAction('Sign up - Find My Account', () => lookUpAccount(owner));
      if (answer.isRight()) return () => FindMyAccountRoutes.replaceWithRegistration(answer.value);
      const failure = answer.value;
      return () => {
        if (!isUnanswered(failure)) form.begin(noCardOwner);
        showAppErrorDialog(failure.message, {
          title: findMyAccountTexts.fmaPageAlertDialogTitle,
          primaryLabel: findMyAccountTexts.fmaPrimaryClose,
        });
      };
    });
  });
}

const findErrors = (owner: CardOwner) =>
  checkCardOwner(owner, {
    cardNumber: commonTexts.fmaPageCreditCardNotValid,
    zipCode: findMyAccountTexts.fmaPageZipCodeNotValid2,
  });
