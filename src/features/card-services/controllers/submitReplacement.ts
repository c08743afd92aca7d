import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import { type ReplaceCardConfirmationArgs, ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { router } from '@/navigation/Router';
import { ReplaceCardRepository } from '../data/replaceCards';
import { replaceCardConfirmationTexts as texts } from '../texts/replaceCardTexts';
import { orderNewCard } from './orderNewCard';
import { showReplaceCardFailure } from './showReplaceCardFailure';
import { trackReplaceCard } from './trackReplaceCard';

/** Orders the new card, and says what has come of it. */
export async function submitReplacement({ card, reason }: ReplaceCardConfirmationArgs) {
  if (!(await askBeforeAnother('newCard', controllerOf(ReplaceCardRepository)))) return;
  const action = 'Replace Card – Submitted';
  const answer = await FraudCheckRouter.send(() => withLoader(() => orderNewCard(card, reason)), {
    triggerAction: action,
    screenName: 'Replace Card',
  });
  if (!answer) return;
  if (!answer.isRight()) return showReplaceCardFailure(answer.value.message);
  if (answer.value === 'unknown') {
    // Whoever comes back sees first what the bank knows by then.
    await router.go('/settings');
    return showReplaceCardFailure(texts.unknown);
  }
  trackReplaceCard(action, { card, reason, step: 'requested' });
  await ReplaceCardRoutes.goToSuccess({ reason, isAnotherAllowed: answer.value.replaceAnotherAllowed });
}
