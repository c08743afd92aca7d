import { waitFor } from '@testing-library/react-native';
import * as errorDialog from '@/components/dialogs/showAppErrorDialog';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import * as dialog from '../components/showCardActivated';
import type { NewCard } from '../data/activateCard';
import { cardServicesExtras } from '../sampleExtras';
import { settingsActivationTexts } from '../texts/activationTexts';
import { AdditionalCardActivationController } from './AdditionalCardActivationController';
import { inSettings } from './activationPlaces';
import { CardActivationController } from './CardActivationController';
import { checkNewCard } from './checkNewCard';

const sandbox = startSandbox();
const firstPath = '/api/ac/v1/card-activation/activatecard';
const buyersPath = '/api/ac/v1/card-activation/activate-authbuyer-cards';

const holder = cardServicesExtras['/card-activation/additional-card-activation'];
const paul = holder.buyerCards[0];
const ann = { name: { firstName: 'Ann', lastName: 'Lee' }, authSeqNo: 2 };

const showReady = jest.spyOn(dialog, 'showCardActivated').mockResolvedValue('activateAnother');
const showError = jest.spyOn(errorDialog, 'showErrorDialogWithHaptics').mockReturnValue();
jest.spyOn(router, 'replace').mockResolvedValue(undefined);

beforeEach(() => jest.clearAllMocks());

it.each<[Partial<NewCard>, Partial<Record<keyof NewCard, string>>]>([
  [{}, {}],
  [{ cardNumber: '371449635398431', zipCode: 'K1A0B1' }, {}],
  [{ cardNumber: '411111111111' }, { cardNumber: 'Invalid credit card number' }],
  [{ expirationDate: '1330' }, { expirationDate: 'Invalid expiration date' }],
  [{ zipCode: '0410' }, { zipCode: 'Invalid zip code' }],
  [
    { identificationType: 'altId', identificationNumber: '678' },
    { identificationNumber: 'Invalid last 4 of your AIN' },
  ],
])('says of a card with %j: %j', (differences, problems) => {
  expect(checkNewCard({ ...holder.card, ...differences }, settingsActivationTexts)).toEqual(problems);
});

async function activate() {
  const activation = new CardActivationController(inSettings);
  activation.form.change(holder.card);
  await activation.submit();
  return activation;
}

it.each([
  { status: 400, message: 'the information you entered does not match our records' },
  { status: 0, message: 'There’s a connectivity issue at the moment.' },
  // Nothing says that the card is active.
  { status: 200, body: {}, message: "It's not you! It's us." },
])('calls no card ready after $status, and keeps what was typed', async ({ message, ...answer }) => {
  await sandbox.answer({ path: firstPath, ...answer });
  const { form } = await activate();

  expect(showError).toHaveBeenCalledWith(expect.stringContaining(message), 'Oops, something’s not right.');
  expect(showReady).not.toHaveBeenCalled();
  expect(form.values).toEqual(holder.card);
});

it('tells nobody of a card when its holder has logged out meanwhile', async () => {
  await sandbox.answer({ path: firstPath, delayMs: 300 });
  void activate();
  await waitFor(async () => expect(await sandbox.received(firstPath)).toHaveLength(1));
  session.end();
  await new Promise(resolve => setTimeout(resolve, 350));

  expect(await sandbox.received(firstPath)).toHaveLength(1);
  expect(showReady).not.toHaveBeenCalled();
});

async function activateBuyers(digits: Record<string, string>) {
  const activation = new AdditionalCardActivationController(inSettings, { ...holder, buyerCards: [paul, ann] });
  for (const card of activation.cards) activation.change(card, digits[card.authSeqNo] ?? '');
  await activation.submit();
  return activation;
}

const wrong = 'Invalid card number';

it.each([
  { status: 200, results: [{ authSeqNo: 1, lastFourDigitInvalid: false }, { authSeqNo: 2 }], left: [ann], ready: true },
  {
    status: 400,
    results: [{ authSeqNo: 1, lastFourDigitInvalid: false }, { authSeqNo: 2 }],
    left: [ann],
    ready: false,
  },
  { status: 200, results: [{ authSeqNo: 1 }, { authSeqNo: 2 }], left: [paul, ann], ready: false },
])('calls only those of the buyers’ cards ready that the bank accepts: $status, $results', async example => {
  const { status, results, left, ready } = example;
  await sandbox.answer({
    path: buyersPath,
    status,
    body: { cardActivation: { notActivatedAuthBuyerCardList: results } },
  });
  const { cards, form, submit } = await activateBuyers({ 1: '7730', 2: '1111' });

  expect(cards).toEqual(left);
  expect(form.errors).toEqual(Object.fromEntries(left.map(({ authSeqNo }) => [authSeqNo, wrong])));
  const messages = showReady.mock.calls.map(([{ message }]) => message);
  expect(messages).toEqual(ready ? ["Congratulations, Jane Roe! Paul Roe's card is ready to use."] : []);
  // What was refused has to be changed first.
  await submit();
  expect(await sandbox.received(buyersPath)).toHaveLength(1);
});

it.each([{ status: 200 }, { status: 400 }, { status: 0 }])(
  'tells of a failure that names no card: %j',
  async answer => {
    await sandbox.answer({ path: buyersPath, body: {}, times: 1, ...answer });
    const { cards, submit } = await activateBuyers({ 1: '7730' });
    expect(showError).toHaveBeenCalledTimes(1);
    expect(cards).toEqual([paul, ann]);

    // Another try sends what the rows show, and no empty ones.
    await submit();
    const sent = await sandbox.received(buyersPath);
    expect(sent).toHaveLength(2);
    expect(sent[1].body).toEqual(sent[0].body);
    expect(sent[1].body).toMatchObject({
      accountNumber: { panNumber: '4111111111114821' },
      expirationDate: { mm: '12', yy: '30' },
      notActivatedAuthBuyerCardList: [{ authSeqNo: 1, lastFourDigitNumberToActivate: '7730' }],
    });
    expect(cards).toEqual([paul, ann]);
  },
);
