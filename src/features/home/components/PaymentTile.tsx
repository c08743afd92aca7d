import { observer } from 'mobx-react-lite';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { pageTexts, text } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { AppText } from '@/design-system/text/AppText';

const texts = pageTexts('secureHomePage', {
  currentBalance: text('secure-home-current-balance-text', 'CURRENT BALANCE'),
});

/** What is owed. */
export const PaymentTile = observer(function PaymentTile() {
  return (
    <WhiteCard>
      <AppText role="heading" token="bodyText2">
        {texts.currentBalance}
      </AppText>
      <FetchedPart of={useController(AccountSummaryCache)}>
        {({ payment: { outstandingBalance } }) =>
          outstandingBalance === null ? null : <AppText token="headline3">{formatCurrency(outstandingBalance)}</AppText>
        }
      </FetchedPart>
    </WhiteCard>
  );
});
