import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { fillText } from '@/content/placeholders/fillValues';
import { shareRunning } from '@/core/util/shareRunning';
import type { AdditionalCardActivationArgs } from '@/navigation/destinations/CardActivationRoutes';
import { activateBuyerCards } from '../data/activateBuyerCards';
import { type BuyerCard, fullNameOf } from '../data/activateCard';
import { cardActivatedTexts, activationTexts as texts } from '../texts/activationTexts';
import type { ActivationPlace } from './activationPlaces';
import { celebrateActivation } from './celebrateActivation';

/** Makes the cards of authorized buyers ready, after that of the account's holder. */
export class AdditionalCardActivationController {
  /** Those that are still to be activated. */
  cards: readonly BuyerCard[];
  /** The last digits of each, by `authSeqNo`. */
  readonly form = new FormState<Record<string, string>>({});

  constructor(
    readonly place: ActivationPlace,
    private readonly holder: AdditionalCardActivationArgs,
  ) {
    this.cards = holder.buyerCards;
    makeAutoObservable<this, 'holder'>(this, {
      cards: observableRef,
      form: false,
      place: false,
      holder: false,
      submit: false,
    });
  }

  /** Those for which something has been typed. */
  get typedCards() {
    return this.cards.filter(({ authSeqNo }) => this.form.values[authSeqNo]);
  }

  get hasChanges() {
    return this.typedCards.length > 0;
  }

  readonly change = ({ authSeqNo }: BuyerCard, digits: string) => {
    const { form, hasChanges } = this;
    // The first digit answers what all rows ask for.
    if (!hasChanges) form.accept({});
    form.change({ [authSeqNo]: digits });
  };

  /** A second tap joins the first. */
  readonly submit = shareRunning(async () => {
    const { form, typedCards, holder } = this;
    if (!form.accept(this.findProblems())) return;
    this.track('Activate Auth Buyer Submit');
    const typed = typedCards.map(card => ({ card, digits: form.values[card.authSeqNo] }));
    const answer = await withLoader(() =>
      PerformanceMonitor.timeAction('Additional Card Activation', () => activateBuyerCards(holder.card, typed)),
    );
    if (!answer.isRight()) return showErrorDialogWithHaptics(answer.value.message, 'Alert');

    const { isRefusal, activeCards } = answer.value;
    const isActive = ({ authSeqNo }: BuyerCard) => activeCards.includes(authSeqNo);
    const activated = typedCards.filter(isActive);
    runInAction(() => (this.cards = this.cards.filter(card => !activated.includes(card))));
    form.accept(errorFor(this.typedCards, texts.wrongDigits));
    if (activated.length > 0 && !isRefusal) await this.celebrate(activated);
  });

  private findProblems() {
    const { cards, form, hasChanges } = this;
    if (!hasChanges) return errorFor(cards, texts.noDigits);
    // What the bank has refused is not sent a second time.
    const isWrong = ({ authSeqNo }: BuyerCard) =>
      form.values[authSeqNo].length < 4 || form.errors[authSeqNo] !== undefined;
    return errorFor(this.typedCards.filter(isWrong), texts.wrongDigits);
  }

  private async celebrate(activated: readonly BuyerCard[]) {
    const { cards, place } = this;
    const { holderName, hasOnlineAccess } = this.holder;
    this.track('Activate Auth Buyer Completed');
    const choice = await celebrateActivation(place, {
      title: cardActivatedTexts.title,
      message: fillText(place.texts.buyerCardsAreReady, {
        fullName: holderName,
        authBuyerNames: activated.map(({ name }) => fullNameOf(name)).join(', '),
      }),
      isNews: true,
      hasOnlineAccess,
      canActivateAnother: cards.length > 0,
    });
    if (choice === 'close' && (place.loggedIn || cards.length === 0)) await place.leave();
  }

  private track(action: string) {
    const { loggedIn } = this.place;
    AdobeAnalyticsServices.adobeTrackAction('Auth Buyer Card Activation', action, { loggedIn });
  }
}

const errorFor = (cards: readonly BuyerCard[], error: string): Record<string, string> =>
  Object.fromEntries(cards.map(({ authSeqNo }) => [authSeqNo, error]));
