import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { confirmedBy, keptAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { toText } from '@/core/records/conversions';
import { entryOf } from '@/core/records/json';
import { field, flag, integer, listOf, nested, type RecordOf, record, text } from '@/core/records/record';
import { type Either, left } from '@/core/result/Either';

const cardAlertTypes = [
  'purchaseExceeds',
  'withinCreditLimit',
  'exceedsCreditLimit',
  'onlineByPhone',
  'purchaseOutsideUS',
] as const;
/** The alerts that this app knows. The bank may have others: they stay as they are. */
export type CardAlertType = (typeof cardAlertTypes)[number];

/** The ways by which an alert goes out. Nobody can choose pushes here, but some people have them. */
export interface AlertChannel {
  email: boolean;
  text: boolean;
  push: boolean;
}

/** Old alerts have a word instead of the sum. */
const channelCodes = { email: 1, text: 2, push: 4 };

/** The bank writes a sum, such as "3" for e-mail and text, and "N" for nothing. */
function toChannel(value: unknown): AlertChannel {
  const written = toText(value) ?? '';
  const sum = entryOf(channelCodes, written) ?? (/^[1-7]$/.test(written) ? Number(written) : 0);
  const includes = (code: number) => Math.floor(sum / code) % 2 === 1;
  return { email: includes(channelCodes.email), text: includes(channelCodes.text), push: includes(channelCodes.push) };
}

const AlertDefinition = record('AlertDefinition', { alertType: text() });

export const AlertSetting = record('AlertSetting', {
  alertType: text(),
  channel: field('channel', toChannel, toChannel('N')),
  /** Whole dollars; 0 where the alert is not about an amount. */
  threshold: integer(),
});
export type AlertSetting = RecordOf<typeof AlertSetting>;

export const AlertPreferences = record('AlertPreferences', {
  /** What can be chosen. */
  systemAlerts: nested(
    record('SystemAlerts', { primaryAlerts: listOf(AlertDefinition), authBuyerAlerts: listOf(AlertDefinition) }),
  ),
  authBuyers: listOf(
    record('AlertAuthBuyer', { accountEndingIn: text(), authSeqNo: integer(), firstName: text(), lastName: text() }),
  ),
  /** What has been chosen. */
  accountAlerts: listOf(
    record('AccountAlerts', { authSeqNo: integer(), authBuyer: flag(), alerts: listOf(AlertSetting) }),
  ),
});
export type AlertPreferences = RecordOf<typeof AlertPreferences>;
export type AlertAuthBuyer = AlertPreferences['authBuyers'][number];

/** Stands where authorized buyers have their number, which is never 0. */
export const primaryCardholder = 0;

const peopleOf = ({ authBuyers }: AlertPreferences) => [
  primaryCardholder,
  ...authBuyers.map(({ authSeqNo }) => authSeqNo),
];

export const alertsOf = ({ accountAlerts }: AlertPreferences, person: number): readonly AlertSetting[] =>
  accountAlerts
    .filter(({ authBuyer, authSeqNo }) =>
      person === primaryCardholder ? !authBuyer : authBuyer && authSeqNo === person,
    )
    .flatMap(({ alerts }) => alerts);

/** What somebody has chosen for one kind of alert. */
export const alertOf = (preferences: AlertPreferences, person: number, type: CardAlertType): AlertSetting =>
  alertsOf(preferences, person).findLast(({ alertType }) => alertType === type) ?? {
    ...AlertSetting.empty,
    alertType: type,
  };

/** The bank also keeps those that are switched off. */
export const isSwitchedOn = ({ channel }: AlertSetting): boolean => Object.values(channel).includes(true);

/** Somebody gets it: the cardholder or one of the authorized buyers. */
export const isAlertOn = (preferences: AlertPreferences, type: CardAlertType): boolean =>
  peopleOf(preferences).some(person => isSwitchedOn(alertOf(preferences, person, type)));

export const offeredAlerts = ({ systemAlerts }: AlertPreferences): CardAlertType[] =>
  systemAlerts.primaryAlerts.flatMap(({ alertType }) => cardAlertTypes.find(type => type === alertType) ?? []);

export const isOfferedToBuyers = ({ systemAlerts }: AlertPreferences, type: CardAlertType): boolean =>
  systemAlerts.authBuyerAlerts.some(({ alertType }) => alertType === type);

/** Who gets which alerts. */
export class AlertPreferencesNotifier extends Fetched<AlertPreferences> {
  static readonly lifetime = 'session';

  constructor() {
    super(getAlertPreferences);
  }

  /**
   * Changes one alert for these people. The bank forgets what it is not told again, so everything else goes along as it
   * is there right now.
   */
  async change(type: CardAlertType, chosen: ReadonlyMap<number, AlertSetting>): Promise<Either<ApiFailure, true>> {
    const current = await this.load();
    if (!current.isRight()) return left(current.value);
    const answer = await sendAlertPreferences(current.value, type, chosen);
    this.drop();
    return answer.map(() => true);
  }
}

const path = '/card-services/alerts/preferences';

const getAlertPreferences = () =>
  PerformanceMonitor.timeAction('Account Alerts Get', () => api.get(path, keptAnswer(AlertPreferences)));

function sendAlertPreferences(
  current: AlertPreferences,
  type: CardAlertType,
  chosen: ReadonlyMap<number, AlertSetting>,
) {
  const userAlertPreferencesList = peopleOf(current).map(person => {
    const authBuyer = person !== primaryCardholder;
    // Also for whom it is off: the bank may refuse an empty list.
    const alert = chosen.get(person) ?? alertOf(current, person, type);
    const others = alertsOf(current, person).filter(({ alertType }) => alertType !== type);
    return {
      authBuyer,
      ...(authBuyer && { authSeqNo: person }),
      alertPreferencesList: [alert, ...others].map(written),
    };
  });
  return PerformanceMonitor.timeAction('Account Alerts Update', () =>
    api.put(path, { userAlertPreferencesList }, confirmedBy()),
  );
}

const written = ({ alertType, threshold, channel }: AlertSetting) => ({
  alertId: alertType,
  ...(threshold > 0 && { threshold }),
  emailEnrollment: channel.email,
  textEnrollment: channel.text,
});
