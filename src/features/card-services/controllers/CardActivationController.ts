import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { noCardOwner } from '@/components/card-owner/CardOwner';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { ClientTextPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { isRefused } from '@/core/network/outcomeOf';
import { shareRunning } from '@/core/util/shareRunning';
import { offerAccountVantel } from '@/features/enrolments/controllers/offerAccountVantel';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { activateCard, type CardActivation, fullNameOf, type NewCard } from '../data/activateCard';
import { cardActivatedTexts } from '../texts/activationTexts';
import type { ActivationPlace } from './activationPlaces';
import { celebrateActivation } from './celebrateActivation';
import { checkNewCard } from './checkNewCard';

const noNewCard: NewCard = { ...noCardOwner, expirationDate: '' };

/** Makes the holder's card ready, which has come by mail. What is typed goes to the bank and lives with the page. */
export class CardActivationController {
  readonly form = new FormState<NewCard>(noNewCard);

  constructor(readonly place: ActivationPlace) {}

  /** A second tap joins the first. */
  readonly submit = shareRunning(async () => {
    const card = this.form.values;
    if (!this.form.accept(checkNewCard(card, this.place.texts))) return;
    this.track('Activate Primary Card Submit');
    const answer = await FraudCheckRouter.send(
      () => withLoader(() => PerformanceMonitor.timeAction('Activate Card', () => activateCard(card))),
      { triggerAction: 'Activate Primary Card', screenName: 'Card Activation' },
    );
    if (!answer) return;
    if (answer.isRight()) await this.finish(card, answer.value);
    else this.tellFailure(answer.value);
  });

  private async finish(card: NewCard, activation: CardActivation) {
    const { place, form } = this;
    const { wasActivated, buyerCards, hasOnlineAccess } = activation;
    form.begin(noNewCard);
    this.track(`Activate Primary Card Completed${wasActivated ? ' Previously Activated' : ''}`);
    const protection = place.loggedIn ? undefined : await offerProtection(activation);
    const holderName = fullNameOf(activation.name);
    const choice = await celebrateActivation(place, {
      title: wasActivated ? cardActivatedTexts.wasActivatedTitle : cardActivatedTexts.title,
      message: wasActivated ? place.texts.wasActivated : fillText(place.texts.cardIsReady, { fullName: holderName }),
      ...protection,
      isNews: !wasActivated,
      hasOnlineAccess,
      canActivateAnother: buyerCards.length > 0,
    });
    if (choice === 'close') await place.leave();
    if (choice !== 'activateAnother') return;
    AdobeAnalyticsServices.adobeTrackAction('Auth Buyer Card Activation', 'Activate Auth Buyer Started', {
      loggedIn: place.loggedIn,
    });
    await place.showBuyerCards({ card, holderName, hasOnlineAccess, buyerCards });
  }

  private tellFailure(failure: ApiFailure) {
    const { refused } = this.place.texts;
    showErrorDialogWithHaptics(
      isRefused(failure) ? ClientTextPlaceholders.fill(refused) : failure.message,
      brandCommonTexts.rewardRedemptionIssueTitle,
    );
  }

  private track(action: string) {
    AdobeAnalyticsServices.adobeTrackAction('Card Activation', action, { loggedIn: this.place.loggedIn });
  }
}

/** Offers payment protection to those who may have it; gives what to say once they have asked for it. */
async function offerProtection({ accountVantel, aluToken }: CardActivation) {
  const offer = await offerAccountVantel({ eligibility: accountVantel, reason: 'activate', aluToken });
  if (!offer || offer.outcome === 'declined') return undefined;
  const news = { title: cardActivatedTexts.successful, message: cardActivatedTexts.ready };
  return offer.outcome === 'enrolled' ? { ...news, protectionLabel: offer.label } : news;
}
