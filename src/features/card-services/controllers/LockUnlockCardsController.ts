import { makeAutoObservable, runInAction, when } from 'mobx';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { commonTexts } from '@/content/tables/commonTexts';
import { type ApiFailure, NetworkFailure } from '@/core/network/ApiFailure';
import { right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import type { CardInfo, CardLockChoice } from '../data/cardControls';
import { cardLockTexts, recurringChargesTexts as texts } from '../texts/cardLockTexts';
import { CardLockController, isLocked } from './CardLockController';
import { confirmCardLock } from './confirmCardLock';

/** Of the lock page: the card that is chosen there, and what can be done with it. */
export class LockUnlockCardsController {
  /** Nothing is typed; it sends once for however many taps. */
  readonly form = new FormState({});
  private hasConfirmed = false;

  /** Without a card it is the first one, which stays chosen wherever the bank lists it later. */
  constructor(private chosenId?: string) {
    makeAutoObservable(this, { form: false }, { autoBind: true });
    const { cards } = controllerOf(CardLockController);
    when(
      () => cards.value?.[0] !== undefined,
      () => (this.chosenId ??= cards.value?.[0]?.accountId),
      { signal: session.scope.signal },
    );
  }

  /** All that the page says and does is about this one. Undefined when it is gone: nobody means another one then. */
  get card(): CardInfo | undefined {
    return controllerOf(CardLockController).cards.value?.find(({ accountId }) => accountId === this.chosenId);
  }

  choose(accountId: string) {
    this.chosenId = accountId;
  }

  async lockOrUnlock(card: CardInfo) {
    const recurringChargesAllowedwhenLocked = !isLocked(card) && allowsRecurringCharges(card);
    const cardLocked = isLocked(card) ? 'unlocked' : 'locked';
    await this.change(card, { cardLocked, recurringChargesAllowedwhenLocked });
  }

  /** Asks first. */
  async switchRecurringCharges(card: CardInfo) {
    const isOn = allowsRecurringCharges(card);
    const isWanted = await showAlertCard({
      backdrop: 'notice',
      title: isOn ? texts.turnOffTitle : texts.turnOnTitle,
      message: isOn ? texts.turnOff : texts.turnOn,
      buttons: [
        { answer: true, label: texts.confirm, spoken: isOn ? texts.confirmOff : texts.confirmOn },
        { answer: false, label: texts.cancel, look: 'secondary' },
      ],
      closeAnswer: false,
    });
    if (isWanted) await this.change(card, { cardLocked: 'locked', recurringChargesAllowedwhenLocked: !isOn });
  }

  private async change(card: CardInfo, lock: CardLockChoice) {
    if (refuseDuringCardUpgrade()) return;
    const { change } = controllerOf(CardLockController);
    const answer = await this.form.submit(async () => right(await withLoader(() => change(card, lock))));
    if (!answer) return;
    if (!answer.isRight()) return showLockFailure(answer.value);

    const isMerelyAllowed = isLocked(card) && lock.recurringChargesAllowedwhenLocked;
    if (this.card && !(isMerelyAllowed && this.hasConfirmed)) confirmCardLock(this.card);
    runInAction(() => (this.hasConfirmed = true));
  }
}

/** What still passes while the card is locked. */
export const allowsRecurringCharges = ({ cardLockSettings }: CardInfo) =>
  cardLockSettings.recurringChargesAllowedwhenLocked;

function showLockFailure(failure: ApiFailure) {
  if (failure instanceof NetworkFailure) {
    showErrorDialogWithHaptics(commonTexts.connectivityFailureDesc, commonTexts.connectivityFailureError);
  } else if (failure.status === undefined) {
    showErrorDialogWithHaptics(failure.message, cardLockTexts.errorTitle);
  } else {
    showErrorDialogWithHaptics(cardLockTexts.wentWrong, cardLockTexts.wentWrongTitle);
  }
}
