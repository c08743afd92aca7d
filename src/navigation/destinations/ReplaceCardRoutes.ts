import type { ReasonCode, ReplaceCardEntry } from '@/features/card-services/data/replaceCards';
import { allPages } from '../PageTree';
import { router } from '../Router';

export interface ReplaceCardConfirmationArgs {
  card: ReplaceCardEntry;
  reason: ReasonCode;
}

export interface ReplaceCardSuccessArgs {
  reason: ReasonCode;
  isAnotherAllowed: boolean;
}

export interface ReplaceCardTrackArgs {
  mdsAccountId: string;
}

const path = '/settings/replace-card';
const mainPath = `${path}/replace-card-main`;

export const ReplaceCardRoutes = {
  /** A new card is being ordered, also while another page lies above that. */
  isReplacing: () => allPages(router.tree).some(({ route }) => route.path === mainPath),
  pushMain: () => router.push(mainPath),
  pushConfirmation: (args: ReplaceCardConfirmationArgs) => router.push(`${mainPath}/confirmation`, args),
  /** Nobody comes back from there to what has been sent. */
  goToSuccess: (args: ReplaceCardSuccessArgs) => router.go(`${path}/success`, args),
  pushMultiTracker: () => router.push(`${path}/multi-tracker`),
  /** Without a card it shows the first one that is on its way. */
  pushTrackDetails: (args?: ReplaceCardTrackArgs) => router.push(`${path}/track-details`, args),
};
