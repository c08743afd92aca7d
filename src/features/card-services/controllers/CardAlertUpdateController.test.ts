import { waitFor } from '@testing-library/react-native';
import * as alertCard from '@/components/dialogs/showAlertCard';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSettings } from '@/core/models/AccountSettings';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import {
  AlertPreferences,
  AlertPreferencesNotifier,
  AlertSetting,
  alertOf,
  type CardAlertType,
  isAlertOn,
} from '../data/alertPreferences';
import { noPhoneTexts, saveAlertTexts, unconfirmedEmailTexts, unconfirmedPhoneTexts } from '../texts/cardAlertTexts';
import { CardAlertUpdateController } from './CardAlertUpdateController';

const sandbox = startSandbox();
const path = '/api/ac/v1/card-services/alerts/preferences';
const paul = 1;
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();

const preferences = async () =>
  (await controllerOf(AlertPreferencesNotifier).load()).getOrElse(() => AlertPreferences.empty);
const open = async (type: CardAlertType) => new CardAlertUpdateController(type, await preferences());
const sent = async () =>
  (await sandbox.received(path)).filter(({ method }) => method === 'PUT').map(({ body }) => body);

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
});

it('changes one alert and leaves all others as they are, also those that are newer than the app', async () => {
  const before = await preferences();
  const alert = await open('purchaseExceeds');
  alert.changeAmount(0, '$1,200');
  expect(await alert.save()).toBe(true);

  const [own, ofPaul] = before.accountAlerts;
  const [purchases, ...others] = own.alerts;
  expect(others).toMatchObject([{ alertType: 'cashWithdrawal' }]);
  expect((await preferences()).accountAlerts).toEqual([
    { ...own, alerts: [{ ...purchases, threshold: 1200 }, ...others] },
    // The bank hears of everybody, also of those for whom this alert is off.
    { ...ofPaul, alerts: [AlertSetting.decode({ alertType: 'purchaseExceeds', channel: 'N' }), ...ofPaul.alerts] },
  ]);
});

it('leaves what was chosen elsewhere for people whose boxes nobody has touched here', async () => {
  const alert = await open('purchaseExceeds');
  const elsewhere = await open('purchaseExceeds');
  elsewhere.setChannel(paul, 'text', true);
  elsewhere.changeAmount(paul, '$50');
  await elsewhere.save();

  alert.changeAmount(0, '$200');
  await alert.save();

  const now = await preferences();
  expect([0, paul].map(person => alertOf(now, person, 'purchaseExceeds').threshold)).toEqual([200, 50]);
});

it('does not say that buyers get alerts when all of theirs are off', async () => {
  const alert = await open('purchaseOutsideUS');
  expect(alert.buyerAlertsExist).toBe(true);
  alert.setChannel(paul, 'text', false);
  await alert.save();

  expect((await open('purchaseOutsideUS')).buyerAlertsExist).toBe(false);
});

it('sends an amount also when the page began with it, as an earlier try may have changed it unnoticed', async () => {
  const alert = await open('purchaseExceeds');
  const earlier = await open('purchaseExceeds');
  earlier.changeAmount(0, '$500');
  await earlier.save();

  alert.changeAmount(0, '$500');
  alert.changeAmount(0, '$100');
  expect(alert.hasChanges).toBe(true);
  expect(await alert.save()).toBe(true);

  expect(alertOf(await preferences(), 0, 'purchaseExceeds').threshold).toBe(100);
  expect(alert.hasChanges).toBe(false);
});

it('adds an alert for a buyer beside those that the buyer has', async () => {
  const alert = await open('purchaseExceeds');
  expect(alert.form.values[paul]).toEqual({ email: false, text: false, amount: '$0' });
  alert.setChannel(paul, 'text', true);
  alert.changeAmount(paul, '$50');
  await alert.save();

  expect((await preferences()).accountAlerts[paul].alerts).toMatchObject([
    { alertType: 'purchaseExceeds', threshold: 50, channel: { text: true, email: false } },
    { alertType: 'purchaseOutsideUS', channel: { text: true } },
  ]);
});

it('says that a typed 0 is too little for an alert that goes out, and not before it is typed', async () => {
  const alert = await open('purchaseExceeds');
  alert.setChannel(paul, 'text', true);
  expect(alert.isAmountTooLow(paul)).toBe(false);
  alert.changeAmount(paul, '$0');
  expect(alert.isAmountTooLow(paul)).toBe(true);
});

it('chooses no texts before the phone is confirmed', async () => {
  const askForPhone = jest.spyOn(alertCard, 'showAlertCard').mockResolvedValue('close');
  controllerOf(SharedDataRepository).updateSettings({ isMobilePhoneConfirmed: false });
  const alert = await open('purchaseExceeds');
  alert.setChannel(0, 'text', true);

  expect(alert.form.values[0].text).toBe(false);
  expect(askForPhone).toHaveBeenCalledWith(
    expect.objectContaining({ title: unconfirmedPhoneTexts.title }),
    expect.anything(),
  );
});

it.each([
  ['text', { phones: [{ type: 'HOME', number: '2075550111' }] }, noPhoneTexts.title, 'edit-phone-number'],
  ['email', { email: '', accountSettings: AccountSettings.empty }, unconfirmedEmailTexts.title, 'edit-email'],
] as const)(
  'lets people without a number or address for %s alerts enter one first',
  async (way, changes, title, page) => {
    const ask = jest.spyOn(alertCard, 'showAlertCard').mockResolvedValue('goOn');
    const push = jest.spyOn(router, 'push').mockResolvedValue(undefined);
    controllerOf(SharedDataRepository).update(changes);
    (await open('purchaseExceeds')).setChannel(0, way, true);

    await waitFor(() => expect(push).toHaveBeenCalledWith(`/settings/profile/${page}`, { fromCardAlerts: true }));
    expect(ask).toHaveBeenCalledWith(expect.objectContaining({ title }), expect.anything());
  },
);

it.each<[string, (alert: CardAlertUpdateController) => void, string]>([
  ['an amount without a way', alert => alert.setChannel(0, 'email', false), saveAlertTexts.noChannel],
  ['a way without an amount', alert => alert.changeAmount(0, '$0'), saveAlertTexts.noAmount],
  ["a buyer's way without an amount", alert => alert.setChannel(paul, 'email', true), saveAlertTexts.noAmount],
])('sends nothing for %s', async (_, choose, message) => {
  const alert = await open('purchaseExceeds');
  choose(alert);

  expect(await alert.save()).toBe(false);
  expect(showError).toHaveBeenCalledWith(message, saveAlertTexts.incomplete);
  expect(await sent()).toEqual([]);
});

it('switches an alert off that has neither', async () => {
  const alert = await open('purchaseExceeds');
  alert.setChannel(0, 'email', false);
  alert.changeAmount(0, '');

  expect(await alert.save()).toBe(true);
  expect(isAlertOn(await preferences(), 'purchaseExceeds')).toBe(false);
});

it.each([{ status: 500 }, { status: 0 }, { status: 200, body: '' }])('keeps what was chosen after %j', async answer => {
  const alert = await open('exceedsCreditLimit');
  alert.setChannel(0, 'text', true);
  await sandbox.answer({ method: 'PUT', path, ...answer });

  expect(await alert.save()).toBe(false);
  expect(showError).toHaveBeenCalledWith(technicalGlitch, 'Error');
  expect(alert.hasChanges).toBe(true);
});

it('takes any object for a yes', async () => {
  const alert = await open('exceedsCreditLimit');
  alert.setChannel(0, 'text', true);
  await sandbox.answer({ method: 'PUT', path, body: { status: 'OK' } });

  expect(await alert.save()).toBe(true);
});
