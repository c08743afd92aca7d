import type { BuyerCard, NewCard } from '@/features/card-services/data/activateCard';
import { router } from '../Router';

export interface AdditionalCardActivationArgs {
  /** The holder's own card. The bank wants to see it once more, and the page is the last to know it. */
  card: NewCard;
  holderName: string;
  hasOnlineAccess: boolean;
  buyerCards: readonly BuyerCard[];
}

/** For new cards, before sign-in. The buyers' cards take the place of the holder's. */
export const CardActivationRoutes = {
  pushCardActivation: () => router.push('/card-activation'),
  replaceWithAdditionalCardActivation: (args: AdditionalCardActivationArgs) =>
    router.replace('/card-activation/additional-card-activation', args),
};
