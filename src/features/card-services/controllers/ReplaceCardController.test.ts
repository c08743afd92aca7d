import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { ReplaceCardEntry, ReplaceCardRepository } from '../data/replaceCards';
import { ReplaceCardController } from './ReplaceCardController';
import { canReplace } from './replacementRules';

const sandbox = startSandbox();

beforeEach(async () => {
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
});

const entry = (mdsAccountId: string, more = {}) =>
  ReplaceCardEntry.decode({ mdsAccountId, lastFourDigitsOfAccountId: '4821', ...more });
const paul = entry('1');
const jane = entry('2', { primaryCardHolder: true });

const showCards = (...cardReplacementDetails: ReplaceCardEntry[]) =>
  controllerOf(ReplaceCardRepository).show({ cardReplacementDetails, replaceAnotherAllowed: true });

it('keeps cards apart that end alike, and asks anew what has happened to another one', () => {
  LocalStorageService.saveClientProperties({ isCardTypeCoBrand: true });
  showCards(paul, jane);
  const replacement = new ReplaceCardController();
  replacement.selectReason('damage');
  showCards(jane, paul);
  expect(replacement.selectedCard).toEqual(paul);

  replacement.selectCard(jane.mdsAccountId);

  expect(replacement.selectedCard).toEqual(jane);
  expect(replacement.form.values.reason).toBeUndefined();
});

it('begins with a card that has no new one on its way, and goes on to no other by itself', () => {
  LocalStorageService.saveClientProperties({ isCardTypeCoBrand: true });
  const replaced = { ...jane, activeReplacement: true };
  showCards(replaced, paul);
  expect(new ReplaceCardController().selectedCard).toEqual(paul);

  showCards(jane, paul);
  const replacement = new ReplaceCardController();
  showCards(replaced, paul);
  expect(replacement.selectedCard).toEqual(replaced);
  showCards(paul);
  expect(replacement.selectedCard).toBeUndefined();
});

it("replaces the holder's own card where a store's cards are replaced together", () => {
  LocalStorageService.saveClientProperties({ isCardTypePrivateLabel: true });
  showCards(paul, jane);
  expect(new ReplaceCardController().selectedCard).toEqual(jane);
});

it.each([
  { client: {}, card: jane, canBeReplaced: true },
  { client: {}, card: paul, canBeReplaced: false },
  { client: {}, card: entry('3', { cardReplacementForABAllowed: true }), canBeReplaced: true },
  { client: { isCardTypePrivateLabel: true }, card: jane, canBeReplaced: false },
  { client: { isCardTypePrivateLabel: true, isCardUPLCC: true }, card: jane, canBeReplaced: true },
  { client: {}, card: jane, isStatusCodeA51: true, canBeReplaced: false },
])('knows whether a card can be replaced in the app: $client $canBeReplaced', example => {
  const { client, card, canBeReplaced, isStatusCodeA51 = false } = example;
  LocalStorageService.saveClientProperties(client);
  const sharedData = controllerOf(SharedDataRepository);
  const { accountSettings } = sharedData.value!;
  sharedData.update({ accountSettings: { ...accountSettings, isStatusCodeA51 } });
  expect(canReplace(card)).toBe(canBeReplaced);
});
