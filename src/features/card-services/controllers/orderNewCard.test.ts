import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { type CardReplacementResponse, ReplaceCardRepository } from '../data/replaceCards';
import { orderNewCard } from './orderNewCard';

const sandbox = startSandbox();
const path = '/api/ac/v1/card-services/replace-card';

beforeEach(async () => {
  await sandbox.signIn('jane_roe');
  await controllerOf(SharedDataRepository).get();
});

async function cards() {
  const info = await controllerOf(ReplaceCardRepository).get();
  return info.map(({ cardReplacementDetails }) => cardReplacementDetails).getOrElse(() => []);
}

it('orders a card with a new number, which the account shows at once', async () => {
  const [own] = await cards();
  expect((await orderNewCard(own, 'lostAndStolen')).isRight()).toBe(true);

  const [renewed, paul] = await cards();
  expect([renewed.activeReplacement, paul.activeReplacement]).toEqual([true, false]);
  expect(renewed.lastFourDigitsOfAccountId).not.toBe(own.lastFourDigitsOfAccountId);
  expect(controllerOf(SharedDataRepository).value?.accountNoEndingIn).toBe(renewed.lastFourDigitsOfAccountId);
});

const responseWith = (known: Partial<CardReplacementResponse>) => expect.objectContaining(known);

it.each([
  { post: { status: 400 }, isThere: false, outcome: 'refused' },
  { post: { status: 500 }, isThere: false, outcome: 'refused' },
  { post: { status: 0 }, isThere: false, outcome: 'unknown' },
  { post: { status: 0 }, isThere: true, outcome: responseWith({ primaryCardNewLastFourDigits: '5932' }) },
  { post: { status: 200, body: {} }, isThere: true, outcome: responseWith({ primaryCardNewLastFourDigits: '5932' }) },
  { post: { status: 200, body: {} }, isThere: false, outcome: 'unknown' },
  { post: { status: 200, body: [] }, isThere: undefined, outcome: 'unknown' },
])('knows what has become of the order after $post when the bank has it: $isThere', async example => {
  const { post, isThere, outcome } = example;
  const [own] = await cards();
  const renewed = { ...own, lastFourDigitsOfAccountId: '5932', activeReplacement: isThere };
  await sandbox.answer(
    { path, method: 'POST', ...post },
    {
      path,
      method: 'GET',
      ...(isThere === undefined ? { status: 0 } : { body: { cardReplacementDetails: [renewed] } }),
    },
  );

  const answer = await orderNewCard(own, 'damage');
  expect(answer.isRight() ? answer.value : 'refused').toEqual(outcome);
});
