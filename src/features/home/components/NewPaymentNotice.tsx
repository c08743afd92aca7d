import { observer } from 'mobx-react-lite';
import { PageNotice } from '@/components/alerts/PageNotice';
import { LinkContext } from '@/design-system/html/LinkContext';
import { openPaymentActivity } from '@/features/payments/controllers/openPaymentActivity';
import { paymentTileTexts } from '../texts/homeTexts';

/** Why the balance does not know yet what was just paid. */
export const NewPaymentNotice = observer(function NewPaymentNotice() {
  return (
    <LinkContext value={openPaymentActivity}>
      <PageNotice>{paymentTileTexts.yourPaymentIsScheduled}</PageNotice>
    </LinkContext>
  );
});
