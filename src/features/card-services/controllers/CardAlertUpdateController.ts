import { makeAutoObservable, runInAction } from 'mobx';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { errorTexts, showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { ApiFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { left } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { groupThousands } from '@/core/util/formatting/money';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { nameSavedTexts } from '@/features/profile/texts/editNameTexts';
import {
  type AlertAuthBuyer,
  type AlertPreferences,
  AlertPreferencesNotifier,
  type AlertSetting,
  alertOf,
  alertsOf,
  type CardAlertType,
  isOfferedToBuyers,
  isSwitchedOn,
  primaryCardholder,
} from '../data/alertPreferences';
import { saveAlertTexts as texts } from '../texts/cardAlertTexts';
import { alertObstacle, showContactPrompt } from './alertContacts';

/** What the page shows of somebody's alert. */
interface AlertChoice {
  email: boolean;
  text: boolean;
  /** Whole dollars as they are typed, "$1,200". */
  amount: string;
}

/** One alert, for the cardholder and for each authorized buyer. */
export class CardAlertUpdateController {
  /** By person: the cardholder or the number of a buyer. */
  readonly form: FormState<Record<number, AlertChoice>>;
  /** None where the alert cannot be had for buyers. */
  readonly buyers: readonly AlertAuthBuyer[];
  buyerAlertsExist: boolean;
  /** The buyer whose choices are unfolded. */
  expandedBuyer?: number;
  private readonly typedAmounts = new Set<number>();
  /** Whose choices have been touched. They are sent as they stand: what the page began with may be wrong by now. */
  private readonly touched = new Set<number>();

  constructor(
    readonly type: CardAlertType,
    private readonly preferences: AlertPreferences,
  ) {
    this.buyers = isOfferedToBuyers(preferences, type) ? preferences.authBuyers : [];
    this.form = new FormState(Object.fromEntries(this.people.map(person => [person, this.storedChoice(person)])));
    this.buyerAlertsExist = this.buyers.some(({ authSeqNo }) => alertsOf(preferences, authSeqNo).some(isSwitchedOn));
    this.expandedBuyer = this.buyers[0]?.authSeqNo;
    makeAutoObservable(this, { form: false, buyers: false }, { autoBind: true });
  }

  /** The other alerts are about something that has no amount. */
  get isAmountAlert(): boolean {
    return this.type === 'purchaseExceeds' || this.type === 'withinCreditLimit';
  }

  get hasChanges(): boolean {
    return this.touched.size > 0;
  }

  /** Not what an alert begins with, nor what somebody types who wants none. */
  isAmountTooLow(person: number): boolean {
    const { email, text, amount } = this.form.values[person];
    return this.typedAmounts.has(person) && amount !== '' && dollarsOf(amount) === 0 && (email || text);
  }

  changeAmount(person: number, amount: string) {
    this.typedAmounts.add(person);
    this.change(person, { amount });
  }

  /** Address and number have to be confirmed when a box is ticked, never when it is cleared. */
  setChannel(person: number, channel: 'email' | 'text', isOn: boolean) {
    const obstacle = isOn ? alertObstacle(channel) : undefined;
    if (obstacle) void showContactPrompt(obstacle);
    else this.change(person, { [channel]: isOn });
  }

  /** Only hides them: what the buyers have stays. */
  toggleBuyerAlerts() {
    this.buyerAlertsExist = !this.buyerAlertsExist;
  }

  toggleExpandedBuyer(buyer: number) {
    this.expandedBuyer = this.expandedBuyer === buyer ? undefined : buyer;
  }

  /** True when the bank has the changes; whatever stands against that has been told. */
  async save(): Promise<boolean> {
    const touched = this.people.filter(person => this.touched.has(person));
    for (const person of touched) {
      const missing = this.whatIsMissing(person);
      if (missing === undefined) continue;
      this.refuse(person, missing);
      return false;
    }
    if (refuseDuringCardUpgrade()) return false;

    const chosen = new Map(touched.map(person => [person, this.chosenAlert(person)]));
    const isSaved = await this.form.send(async () => {
      const answer = await controllerOf(AlertPreferencesNotifier).change(this.type, chosen);
      this.track(answer.isRight() ? undefined : technicalGlitch);
      return answer.isRight() ? answer : left(new ApiFailure());
    }, errorTexts.title);
    if (!isSaved) return false;
    runInAction(() => this.touched.clear());
    controllerOf(AlertBannerManager).addAlert({
      alertId: 'card-alerts-success',
      alertTitle: nameSavedTexts.success,
      content: texts.saved,
    });
    return true;
  }

  private get people(): number[] {
    return [primaryCardholder, ...this.buyers.map(({ authSeqNo }) => authSeqNo)];
  }

  private storedChoice(person: number): AlertChoice {
    const { channel, threshold } = alertOf(this.preferences, person, this.type);
    return { email: channel.email, text: channel.text, amount: `$${groupThousands(threshold)}` };
  }

  private chosenAlert(person: number): AlertSetting {
    const { email, text, amount } = this.form.values[person];
    const { channel } = alertOf(this.preferences, person, this.type);
    return { alertType: this.type, channel: { ...channel, email, text }, threshold: dollarsOf(amount) };
  }

  private change(person: number, part: Partial<AlertChoice>) {
    this.touched.add(person);
    this.form.change({ [person]: { ...this.form.values[person], ...part } });
  }

  /** An amount and a way belong together; without both the alert is off. */
  private whatIsMissing(person: number): string | undefined {
    const { email, text, amount } = this.form.values[person];
    const hasChannel = email || text;
    const hasAmount = dollarsOf(amount) > 0;
    if (!this.isAmountAlert || hasChannel === hasAmount) return undefined;
    return hasChannel ? texts.noAmount : texts.noChannel;
  }

  private refuse(person: number, message: string) {
    if (person !== primaryCardholder) {
      this.buyerAlertsExist = true;
      this.expandedBuyer = person;
    }
    this.track(message);
    showErrorDialogWithHaptics(message, texts.incomplete);
  }

  private track(errorMessageContent?: string) {
    const { email, text, amount } = this.form.values[primaryCardholder];
    const wasOn = isSwitchedOn(alertOf(this.preferences, primaryCardholder, this.type));
    const isOff = !email && !text && dollarsOf(amount) === 0;
    const buyers = this.buyers.map(({ authSeqNo }) => this.form.values[authSeqNo]);
    const count = (gets: (choice: AlertChoice) => boolean) => String(buyers.filter(gets).length);
    AdobeAnalyticsServices.adobeTrackAction(
      'Account Alerts',
      `Card Alert ${isOff ? 'Disabled' : wasOn ? 'Updated' : 'Enabled'}`,
      {
        loggedIn: true,
        cardAlertName: this.type,
        ...(errorMessageContent !== undefined
          ? { errorMessageContent }
          : {
              cardAlertDeliveryPrimary: [email && 'email', text && 'text'].filter(Boolean).join(','),
              cardAlertEnabledPrimary: this.buyerAlertsExist ? 'Yes' : 'No',
              cardAlertAuthBuyersCount: count(choice => choice.email || choice.text),
              cardAlertDeliveryAuthBuyersText: count(choice => choice.text),
              cardAlertDeliveryAuthBuyersEmail: count(choice => choice.email),
            }),
      },
    );
  }
}

const dollarsOf = (amount: string) => (typedAmount(amount) ?? 0) / 100;
