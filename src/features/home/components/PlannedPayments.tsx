/*
 * Tells of payments that are already scheduled and links to the payment activity. One payment is
 * shown with its date, several with a general text, and none with the link alone if the list
 * failed or is in doubt. The repository holds all of this state; the component only picks the
 * case.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useFetched } from '@/components/loader/useFetched';
import { useController } from '@/core/scopes/useController';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { openPaymentActivity } from '@/features/payments/controllers/openPaymentActivity';
import { SchedulePaymentRepository } from '@/features/payments/data/scheduledPayments';
import { paymentTileTexts as texts } from '../texts/homeTexts';
import { StatusText } from './StatusText';

/** What the bank is going to take without anybody's doing, and the way to it, also while there may be more. */
export const PlannedPayments = observer(function PlannedPayments() {
  const repository = useController(SchedulePaymentRepository);
  // Called for the fetching alone. Its result is not used, because status and doubt are needed
  // besides the list and are read from the repository below.
  useFetched(repository);
  const { status, isInDoubt, upcoming } = repository;
  // An empty list counts as "nothing planned" only if it neither failed nor is in doubt. This also
  // hides the part while a first load is under way.
  if (upcoming.length === 0 && status !== 'failed' && !isInDoubt) return null;

  // Undefined for an empty list. The text made from it is shown only when there is exactly one
  // payment, so that case never reaches the screen.
  const day = upcoming[0]?.tranDate;
  const planned = `${texts.paymentScheduled} ${formatDateMmDdYyyy(day)}`;
  return (
    <View style={{ gap: 4 }}>
      {upcoming.length > 1 ? (
        <StatusText icon="checkmark" testID="multiplePaymentsScheduledText">
          {texts.multiplePayments}
        </StatusText>
      ) : null}
      {upcoming.length === 1 ? (
        <StatusText
          icon="checkmark"
          testID="paymentScheduledText"
          aria-label={`${texts.paymentScheduled} ${formatLongDate(day)}`}
        >
          {planned}
        </StatusText>
      ) : null}
      <InlineLinkWithIcon testID="scheduledPaymentPrimaryButton" onPress={openPaymentActivity}>
        {texts.checkPaymentActivity}
      </InlineLinkWithIcon>
    </View>
  );
});
