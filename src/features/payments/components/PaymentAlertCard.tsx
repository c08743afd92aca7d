import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { cutOffTimeText } from '../controllers/paymentDays';
import { paymentTimingTexts } from '../texts/sourceAndDateTexts';

/** Something that may cost the cardholder money. */
export const PaymentAlertCard = observer(function PaymentAlertCard(props: { title: string; children: string }) {
  return (
    <NamedGroup aria-label="Alert" style={styles.place}>
      <WhiteCard style={styles.card}>
        <AppText role="heading" token="headline10">
          {props.title}
        </AppText>
        <AppText token="bodyText2">{props.children}</AppText>
      </WhiteCard>
      <ImageSourceView source={commonTexts.alertsActionRequiredIcon} style={styles.icon} />
    </NamedGroup>
  );
});

/** Until when a payment counts for today. */
export const PaymentTimingCard = observer(function PaymentTimingCard() {
  return (
    <PaymentAlertCard title={paymentTimingTexts.billPayNonDimisibleAlertTitle}>
      {fillText(paymentTimingTexts.paymentPastDueAlert, { dueTime: cutOffTimeText() })}
    </PaymentAlertCard>
  );
});

const styles = StyleSheet.create({
  place: { paddingTop: 15, paddingLeft: 12 },
  card: { gap: 6, paddingLeft: 24 },
  icon: { position: 'absolute', left: 0, top: 0, width: 35, height: 35 },
});
