import { observer } from 'mobx-react-lite';
import { CardLockedNotice } from '@/components/alerts/CardLockedNotice';
import { LinkContext } from '@/design-system/html/LinkContext';
import { openPaymentActivity } from '../controllers/paymentWays';
import { paymentTileTexts } from '../homeTexts';

/** Why the balance does not know yet what was just paid. */
export const NewPaymentNotice = observer(function NewPaymentNotice() {
  return (
    <LinkContext value={openPaymentActivity}>
      <CardLockedNotice>{paymentTileTexts.yourPaymentIsScheduled}</CardLockedNotice>
    </LinkContext>
  );
});
