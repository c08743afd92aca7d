import { observer } from 'mobx-react-lite';
import { useController } from '@/core/scopes/useController';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { fillOfferHtml } from '../controllers/fillOffer';
import { offerTexts as texts } from '../texts/balanceTransferTexts';

/** How much can be transferred now. It stands below the title of every page about the offer. */
export const BalanceTransferHeader = observer(function BalanceTransferHeader() {
  const { firstOffer } = useController(BalanceTransferController);
  if (!firstOffer) return null;
  return (
    <DesignHtmlText testID="transferBalanceHeader" html={fillOfferHtml(texts.limits, firstOffer)} token="bodyText1" />
  );
});
