/*
 * Opens the terms page and a detail page that shows no text of its own choice: title and html come
 * from the caller.
 */
import { router } from '../Router';

export interface TermsDetailArgs {
  title: string;
  html: string;
}

/** The legal texts before sign-in. */
export const TermsRoutes = {
  pushTerms: () => router.push('/terms-and-conditions'),
  pushTermsDetails: (args: TermsDetailArgs) => router.push('/terms-and-conditions/terms-and-conditions-details', args),
};
