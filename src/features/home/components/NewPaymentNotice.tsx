import { observer } from 'mobx-react-lite';
import { CardLockedNotice } from '@/components/alerts/CardLockedNotice';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { LinkContext } from '@/design-system/html/LinkContext';
import { openPaymentActivity } from '../controllers/paymentWays';
import { paymentTileTexts } from '../homeTexts';

/** Why the balance does not know yet what was just paid. */
export const NewPaymentNotice = observer(function NewPaymentNotice() {
  const review = async () => {
    const summary = await controllerOf(AccountSummaryCache).get();
    summary.ifRight(openPaymentActivity);
  };
  return (
    <LinkContext value={review}>
      <CardLockedNotice>{paymentTileTexts.yourPaymentIsScheduled}</CardLockedNotice>
    </LinkContext>
  );
});
