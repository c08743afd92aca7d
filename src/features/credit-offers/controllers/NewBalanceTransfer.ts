import { makeAutoObservable, observableRef } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { type Either, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { typedAmount } from '@/core/util/input/inputFormatters';
import {
  type BalanceTransferCheck,
  type BalanceTransferPayee,
  BalanceTransferSubmitResponse,
  checkBalanceTransfer,
} from '../data/balanceTransfer';
import { BalanceTransferHistoryRepository } from '../data/balanceTransferHistory';
import type { BalanceTransferOffer } from '../data/balanceTransferOffers';
import { balanceTransferTexts } from '../texts/balanceTransferTexts';
import { enterTexts, reviewTexts } from '../texts/transferStepTexts';
import { BalanceTransferController } from './BalanceTransferController';
import { fillOffer, fillOfferHtml } from './fillOffer';
import { sendTransfer } from './sendTransfer';

interface CheckedTransfer extends BalanceTransferCheck {
  promoId: string;
  cardNumber: string;
}

/** What the review shows. Exactly this is sent. */
export interface ReviewedTransfer extends CheckedTransfer {
  payee: BalanceTransferPayee;
}

/**
 * A transfer on its way: entered, reviewed, submitted. Each opening of its page makes its own, and what was typed goes
 * with it: the number of the other card is kept nowhere else.
 */
export class NewBalanceTransfer {
  /** The card number has its digits only. */
  readonly form = new FormState({ amount: '', cardNumber: '', isAgreed: false });
  step: 'enter' | 'review' | 'submitted' = 'enter';
  reviewed?: ReviewedTransfer = undefined;
  /** Nothing more is sent from this page. */
  private isOver = false;

  constructor(readonly offer: BalanceTransferOffer) {
    makeAutoObservable<this, 'isOver'>(
      this,
      { form: false, offer: false, reviewed: observableRef, isOver: false },
      { autoBind: true },
    );
  }

  /** Asks the bank what it would cost and to whom it can go; undefined when something is wrong, which has been told. */
  async check(): Promise<CheckedTransfer | undefined> {
    const { cardNumber, amount: typed } = this.form.values;
    const amount = typedAmount(typed) ?? 0;
    const isFine = this.form.accept({
      amount: this.errorOf(amount),
      cardNumber: /^\d{15,16}$/.test(cardNumber) ? undefined : enterTexts.cardNumberError,
    });
    if (!isFine) return undefined;
    const wish = { promoId: this.offer.promoId, amount, cardNumber };
    const check = await this.form.send(async () => {
      const answer = await checkBalanceTransfer(wish);
      track('Step 1', 'Balance Transfer Step 1 Continue', answer);
      return answer;
    }, balanceTransferTexts.title);
    return check && { ...wish, ...check };
  }

  review(checked: CheckedTransfer, payee: BalanceTransferPayee) {
    this.reviewed = { ...checked, payee };
    this.step = 'review';
    // If no answer comes later, what is new since then tells what has become of the transfer. Nobody has to wait for it.
    void controllerOf(BalanceTransferHistoryRepository).load();
  }

  edit() {
    track('Step 2', 'Balance Transfer Step 2 Edit');
    this.step = 'enter';
  }

  /** Sends it once, for however many taps. "unknown" means that nobody can tell whether the bank has it. */
  async submit(): Promise<'submitted' | 'unknown' | undefined> {
    const { reviewed, form } = this;
    if (this.isOver || !reviewed) return undefined;
    if (!form.accept({ isAgreed: form.values.isAgreed ? undefined : reviewTexts.consentMissing })) {
      track('Step 2', 'Error: Balance Transfer Try To submit without Accepting checkbox');
      return undefined;
    }
    const answer = await form.submit(async () => {
      if (!(await askBeforeAnother('transfer', controllerOf(BalanceTransferHistoryRepository)))) return undefined;
      return withLoader(async () => {
        const answer = await sendTransfer(reviewed);
        // Before the loader goes: the review must not be there to tap on again.
        this.take(answer);
        return right(answer);
      });
    });
    if (!answer) return undefined;
    track('Step 2', 'Balance Transfer Step 2 Continue', answer);
    if (!answer.isRight()) {
      showAppErrorDialog(fillOfferHtml(answer.value.message, this.offer));
      return undefined;
    }
    if (answer.value === 'unknown') return answer.value;
    track('Step 2', 'Balance Transfer Complete');
    return 'submitted';
  }

  private errorOf(amount: number): string | undefined {
    const { minTransferAmount, maxTransferAmount } = this.offer;
    if (amount === 0) return enterTexts.amountError;
    if (amount < minTransferAmount) return fillOffer(enterTexts.minimumError, this.offer);
    return amount > maxTransferAmount ? enterTexts.maximumError || enterTexts.amountError : undefined;
  }

  private take(answer: Either<ApiFailure, BalanceTransferSubmitResponse | 'unknown'>) {
    if (!answer.isRight()) return;
    this.isOver = true;
    if (answer.value !== 'unknown') this.step = 'submitted';
    void controllerOf(AccountSummaryCache).load();
    const { offers } = controllerOf(BalanceTransferController);
    const { availableCredit, maxTransferAmount } =
      answer.value === 'unknown' ? BalanceTransferSubmitResponse.empty : answer.value;
    if (availableCredit === null || maxTransferAmount === null) offers.drop();
    else offers.show([{ ...this.offer, availableCredit, maxTransferAmount }]);
  }
}

function track(step: string, action: string, answer?: Either<ApiFailure, unknown>) {
  const errorMessageContent = answer?.fold(
    ({ message }) => message,
    () => undefined,
  );
  AdobeAnalyticsServices.adobeTrackAction(`Balance Transfer ${step}`, action, { loggedIn: true, errorMessageContent });
}
