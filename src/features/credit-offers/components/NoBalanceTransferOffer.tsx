import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { noOfferTexts as texts } from '../texts/balanceTransferTexts';
import { BalanceTransferHistoryButton } from './BalanceTransferHistoryButton';

/** Tells those without an offer that there may be one later. */
export const NoBalanceTransferOffer = observer(function NoBalanceTransferOffer() {
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <AppText role="heading" aria-level={2} token="headline9">
        {texts.subtitle}
      </AppText>
      <DesignHtmlText html={texts.description} token="bodyText1" hasMargins />
      <BalanceTransferHistoryButton />
    </View>
  );
});
