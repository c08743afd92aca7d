import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { formatDate } from '@/core/util/dates/formatDate';
import { stripHtml } from '@/core/util/formatting/html';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { areBuyersCardsReplaced } from '../controllers/replacementRules';
import type { ReplaceCardTracking } from '../data/replaceCards';
import { shippingTexts as texts } from '../texts/replaceCardTexts';

interface ShippingInfoProps {
  address: string;
  /** What a screen reader says instead of the address. */
  spokenAddress?: string;
  /** Of a card that has been ordered. */
  tracking?: ReplaceCardTracking;
}

/** Where a new card goes, and when it gets there. */
export const ShippingInfo = observer(function ShippingInfo({ address, spokenAddress, tracking }: ShippingInfoProps) {
  return (
    <View style={styles.block}>
      <AppText role="heading" testID="replaceCardConfirmShippingInfoText" token="bodyText2" weight={700}>
        {texts.title}
      </AppText>
      <WhiteCard style={styles.card}>
        {tracking ? (
          <Detail title={texts.requestedDate} testID="replaceCardTrackDetailRequestedDateText">
            <AppText
              testID="replaceCardTrackDetailRequestedDate"
              token="bodyText1"
              aria-label={spokenDay(tracking.replacementRequestedDate)}
            >
              {shownDay(tracking.replacementRequestedDate)}
            </AppText>
          </Detail>
        ) : null}
        <Detail title={texts.address} testID="replaceCardConfirmMailingAddressText">
          <AppText testID="replaceCardConfirmDisplayAddressText" token="bodyText1" aria-label={spokenAddress}>
            {address}
          </AppText>
          <DesignHtmlText testID="replaceCardNotYourAddress" token="bodyText1" html={texts.notYourAddress} />
        </Detail>
        <Detail title={texts.details} testID="replaceCardConfirmShippingDetailsText">
          <DesignHtmlText
            testID="replaceCardConfirmDeliveryTypeText"
            token="bodyText1"
            html={fillReplaceCardPlaceholders(texts.regularDelivery)}
          />
          <DeliveryDay expected={tracking?.expectedDeliveryDate ?? null} />
        </Detail>
      </WhiteCard>
      {areBuyersCardsReplaced() ? <PageNotice>{fillReplaceCardPlaceholders(texts.buyers)}</PageNotice> : null}
    </View>
  );
});

/** The day on which the card will arrive, or how many days cards usually take. */
const DeliveryDay = observer(function DeliveryDay({ expected }: { expected: Date | null }) {
  const arrival = (day: string) => fillText(fillReplaceCardPlaceholders(texts.arrivalDate), { 'MM/DD': day });
  return (
    <DesignHtmlText
      testID="replaceCardConfirmDeliveryDaysText"
      token="bodyText1"
      html={expected ? arrival(shownDay(expected)) : fillReplaceCardPlaceholders(texts.deliveryDays)}
      aria-label={expected ? stripHtml(arrival(spokenDay(expected))) : undefined}
    />
  );
});

const Detail = observer(function Detail(props: { title: string; testID: string; children: ReactNode }) {
  return (
    <View style={styles.detail}>
      <AppText testID={props.testID} token="headline10">
        {props.title}
      </AppText>
      {props.children}
    </View>
  );
});

const shownDay = (day: Date | null) => formatDate(day, 'MM/dd');
const spokenDay = (day: Date | null) => formatDate(day, 'MMMM dd, yyyy');

const styles = StyleSheet.create({
  block: { gap: 12 },
  card: { gap: 16 },
  detail: { gap: 2 },
});
