import { observer } from 'mobx-react-lite';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { TermsRoutes } from '../destinations/TermsRoutes';

/** Leads to the bank's policies; what is typed on the page stays there meanwhile. */
export const PoliciesLink = observer(function PoliciesLink(props: { children: string; testID?: string }) {
  return (
    <TertiaryButton
      {...props}
      size="mediumSmall"
      aria-label="Review Policies and Terms"
      onPress={TermsRoutes.pushTerms}
    />
  );
});
