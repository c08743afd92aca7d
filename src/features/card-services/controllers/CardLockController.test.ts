import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import type { CardLockChoice } from '../data/cardControls';
import { CardLockController, isLocked } from './CardLockController';
import { LockUnlockCardsController } from './LockUnlockCardsController';

const sandbox = startSandbox();
const path = '/api/ac/v1/card-services/controls/settings';

beforeEach(() => sandbox.signIn('jane_roe'));

const locked: CardLockChoice = { cardLocked: 'locked', recurringChargesAllowedwhenLocked: true };

async function lockPaulsCard() {
  const { cards, change } = controllerOf(CardLockController);
  const [, paul] = (await cards.get()).getOrElse(() => []);
  const answer = await change(paul, locked);
  return { isDone: answer.isRight(), known: cards.value?.map(isLocked) };
}

it('locks the card that was chosen, and no other', async () => {
  expect(await lockPaulsCard()).toEqual({ isDone: true, known: [false, true] });
});

it('locks once for two taps', async () => {
  const lock = new LockUnlockCardsController();
  const [jane] = (await controllerOf(CardLockController).cards.get()).getOrElse(() => []);
  await Promise.all([lock.lockOrUnlock(jane), lock.lockOrUnlock(jane)]);
  expect((await sandbox.received(path)).map(({ method }) => method)).toEqual(['GET', 'PUT']);
});

it('keeps the first card chosen when another comes first, and chooses no other when it is gone', async () => {
  const { cards } = controllerOf(CardLockController);
  const lock = new LockUnlockCardsController();
  const [jane, paul] = (await cards.get()).getOrElse(() => []);
  expect(lock.card).toEqual(jane);

  cards.show([paul, jane]);
  expect(lock.card).toEqual(jane);
  cards.show([paul]);
  expect(lock.card).toBeUndefined();
});

it.each([
  { put: { status: 500 }, after: 'N', isDone: false, known: [false, false] },
  { put: { status: 0 }, after: 'N', isDone: false, known: [false, false] },
  { put: { status: 0 }, after: 'Y', isDone: true, known: [false, true] },
  { put: { status: 200, body: {} }, after: 'Y', isDone: true, known: [false, true] },
  { put: { status: 504 }, after: undefined, isDone: false, known: undefined },
])('says what the bank says when that answers $put and has it $after then', async ({ put, after, isDone, known }) => {
  const cards = (await controllerOf(CardLockController).cards.get()).getOrElse(() => []);
  const body = cards.map(card => ({
    ...card,
    cardLockSettings: { ...card.cardLockSettings, cardLocked: card.primaryCardholder ? 'N' : after },
  }));
  await sandbox.answer({ path, method: 'PUT', ...put }, { path, method: 'GET', ...(after ? { body } : { status: 0 }) });

  expect(await lockPaulsCard()).toEqual({ isDone, known });
});
