import { router } from '../Router';

/** For new cards, before sign-in. */
export const CardActivationRoutes = {
  pushCardActivation: () => router.push('/card-activation'),
  pushAdditionalCardActivation: () => router.push('/card-activation/additional-card-activation'),
};
