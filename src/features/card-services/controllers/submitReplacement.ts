import { withLoader } from '@/components/loader/withLoader';
import { type ReplaceCardConfirmationArgs, ReplaceCardRoutes } from '@/navigation/destinations/ReplaceCardRoutes';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { router } from '@/navigation/Router';
import { replaceCardConfirmationTexts as texts } from '../texts/replaceCardTexts';
import { orderNewCard } from './orderNewCard';
import { showReplaceCardFailure } from './showReplaceCardFailure';
import { trackReplaceCard } from './trackReplaceCard';

/** Orders the new card, and says what has come of it. */
export async function submitReplacement({ card, reason }: ReplaceCardConfirmationArgs) {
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
