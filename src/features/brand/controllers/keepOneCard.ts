import { withLoader } from '@/components/loader/withLoader';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { defaultSelection } from './defaultSelection';
import { saveCards } from './saveCards';

/** Goes on with the one card that there was before the app served many. */
export async function keepOneCard() {
  await withLoader(() => saveCards(defaultSelection()));
  await SignInRoutes.goSignIn();
}
