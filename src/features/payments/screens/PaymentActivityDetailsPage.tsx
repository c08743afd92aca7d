import { observer } from 'mobx-react-lite';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { useFetched } from '@/components/loader/useFetched';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf, useController } from '@/core/scopes/useController';
import { ordinalDay } from '@/core/util/dates/dateTexts';
import { formatDate, formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { spokenDigits } from '@/core/util/formatting/speech';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import type { PaymentActivityDetailsArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PaymentHeading } from '../components/PaymentHeading';
import { PaymentPage } from '../components/PaymentPage';
import { deletePayment, editPayment } from '../controllers/changePayment';
import { nextAutoPayDay } from '../controllers/paymentDays';
import { startAutoPayFlow } from '../controllers/startAutoPayFlow';
import { type ScheduledPayment, SchedulePaymentRepository } from '../data/scheduledPayments';
import { amountText, paymentDetailsTexts as texts } from '../texts/paymentDetailsTexts';

/** One payment to come, and the ways to change it. */
export const PaymentActivityDetailsPage = observer(function PaymentActivityDetailsPage({
  extra,
}: PageProps<PaymentActivityDetailsArgs>) {
  const payment = useCurrentPayment(extra.scheduledPayment);
  const { isAutoPay, accountEndingIn, accountName, tranStatus } = payment;
  const name = isAutoPay ? texts.scheduledPaymentAutopayHeader : texts.oneTimePayment;
  const status = isAutoPay ? '' : tranStatus;
  const { isCycleTransferEnabled } = useController(AccountDetailsNotifier);
  useSurveyScreen('Payment activity details');
  return (
    <PaymentPage testID="paymentActivityDetails" onBack={() => router.pop()}>
      <PaymentHeading name={name} amount={amountText(payment)} />
      <WhiteCard>
        <DetailRow
          label={texts.paymentSource}
          spoken={[`Account ending in ${spokenDigits(accountEndingIn)}`, accountName, status].join(', ')}
        >
          {[`•••${accountEndingIn}`, accountName, status].filter(Boolean).join('\n')}
        </DetailRow>
        <PaymentDay payment={payment} />
        <DetailRow label={texts.paymentType}>{name}</DetailRow>
        <DetailRow label={texts.paymentAmount}>{amountText(payment)}</DetailRow>
      </WhiteCard>
      <DesignHtmlText
        token="bodyText1"
        html={noticeOf(payment) ?? (isCycleTransferEnabled ? texts.requestDifferentDueDateInfo : '')}
      />
      <PaymentButtons payment={payment} />
    </PaymentPage>
  );
});

/** As the bank has it now. While that is asked nothing can be changed, and what it no longer has is not scheduled. */
function useCurrentPayment(opened: ScheduledPayment): ScheduledPayment {
  const payments = useFetched(useController(SchedulePaymentRepository));
  const current = payments?.find(({ tranId }) => tranId && tranId === opened.tranId);
  return current ?? { ...opened, editable: false, tranStatus: payments ? '' : opened.tranStatus };
}

const PaymentDay = observer(function PaymentDay({ payment }: { payment: ScheduledPayment }) {
  const { tranDate, isAutoPay } = payment;
  if (isAutoPay && tranDate && !nextAutoPayDay(tranDate)) {
    // Where the text brings its own ending, that is right for few days.
    const text = texts.paymentDayOfTheMonth.replace('}}th', '}}');
    return (
      <DetailRow label={texts.paymentDate}>{fillText(text, { date: ordinalDay(formatDate(tranDate, 'd')) })}</DetailRow>
    );
  }
  return (
    <DetailRow label={texts.paymentDate} spoken={formatLongDate(tranDate)}>
      {formatDateMmDdYyyy(tranDate) || '-'}
    </DetailRow>
  );
});

function noticeOf({ isAutoPay, paymentType, kind }: ScheduledPayment): string | undefined {
  const autoPayNotices = {
    minimumPayment: texts.paymentAutopayScheduledForMinimumAmount,
    statementBalance: texts.paymentAutopayScheduledForStatementBalance,
    otherAmount: texts.paymentAutopayScheduledForChosenAmount,
    unknown: '',
  };
  if (isAutoPay) return autoPayNotices[paymentType];
  return kind === 'saveOnInterestPayment' ? texts.saveOnInterestInfo : undefined;
}

const PaymentButtons = observer(function PaymentButtons({ payment }: { payment: ScheduledPayment }) {
  const remove = async () => {
    if (await deletePayment(payment)) router.pop();
  };
  const manageAutoPay = () => {
    void startAutoPayFlow('Payment Activity');
    controllerOf(AlertBannerManager).removeFirstDismissible();
  };
  if (payment.isAutoPay) {
    return (
      <PrimaryButton
        testID="manageAutoPaymentButton"
        aria-label={texts.scheduledPaymentManageAutopayCtaAccessibility}
        onPress={manageAutoPay}
      >
        {texts.scheduledPaymentManageAutopayCta}
      </PrimaryButton>
    );
  }
  if (!payment.editable) return null;
  if (payment.kind === 'saveOnInterestPayment') {
    return (
      <PrimaryButton
        size="large"
        testID="deletePaymentButton"
        aria-label={texts.deleteSaveOnInterestPaymentCtaAccessibility}
        onPress={remove}
      >
        {texts.deleteSaveOnInterestPaymentCta}
      </PrimaryButton>
    );
  }
  return (
    <TwoButtonColumn>
      <PrimaryButton testID="editPaymentButton" onPress={() => editPayment(payment)}>
        {texts.editPaymentCta}
      </PrimaryButton>
      <SecondaryButton testID="deletePaymentButton" onPress={remove}>
        {texts.deletePaymentCta}
      </SecondaryButton>
    </TwoButtonColumn>
  );
});
