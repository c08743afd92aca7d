import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDateByTime } from '@/core/util/dates/formatDate';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { PaymentDatePickerController, type PaymentDays } from '../controllers/PaymentDatePickerController';
import { cutOffTime } from '../controllers/paymentDays';
import { cutOffTexts, datePickerCloseTexts, datePickerTexts as texts } from '../texts/datePickerTexts';
import { PaymentMonth } from './PaymentMonth';

/** Lets people choose the day of a payment; undefined when they keep what they had. */
export async function showPaymentDatePicker(days: PaymentDays): Promise<CalendarDate | undefined> {
  const answer = await showDialog<CalendarDate | 'closed'>(
    close => <PaymentDatePicker days={days} onAnswer={close} />,
    { name: 'Payment Date Picker', backAnswer: 'closed' },
  );
  return answer === 'closed' ? undefined : answer;
}

interface PaymentDatePickerProps {
  days: PaymentDays;
  onAnswer(answer: CalendarDate | 'closed'): void;
}

const PaymentDatePicker = observer(function PaymentDatePicker({ days, onAnswer }: PaymentDatePickerProps) {
  const [picker] = useState(() => new PaymentDatePickerController(days));
  const { isTooLate, months, endsOnDueDay, chooseAnother, choose, isScheduled } = picker;
  const { dueDay } = days;

  const accept = () => {
    const day = picker.accept();
    if (day) onAnswer(day);
  };
  const pick = (day: CalendarDate) => {
    choose(day);
    if (!isScheduled(day)) return;
    void showToolTip({
      title: texts.datePickerErrorTitle,
      message: texts.datePickerErrorDescription,
      isPageClear: true,
    });
  };
  return (
    <BaseDialog
      type="wideSheet"
      testID="calendarWidget"
      title={texts.datePickerSelectPaymentDateText}
      closeLabel={datePickerCloseTexts.datePickerCloseAccessibility}
      closeTestID="date-picker-header-tap"
      onClose={() => onAnswer('closed')}
      buttons={
        isTooLate ? (
          <PrimaryButton testID="dueDateButton" onPress={chooseAnother}>
            {texts.billpayButtonText}
          </PrimaryButton>
        ) : (
          <>
            <PrimaryButton testID="paymentDateModalContinueButton" onPress={accept}>
              {texts.datePickerContinueCta}
            </PrimaryButton>
            {dueDay ? (
              <AppText testID="lateFeePaymentAlert" token="bodyText2" style={styles.centred}>
                {texts.datePickerDueText}
                {formatDateByTime(dueDay, ...cutOffTime())}
                {endsOnDueDay ? '' : texts.billpayCalendarMessageText}
              </AppText>
            ) : null}
          </>
        )
      }
    >
      {isTooLate ? (
        <SameDayCutOffNotice />
      ) : (
        <View style={styles.months}>
          {months.map(month => (
            <PaymentMonth key={month[0]} days={month} picker={picker} onPick={pick} />
          ))}
        </View>
      )}
    </BaseDialog>
  );
});

/** The cut-off came while somebody was choosing today. */
const SameDayCutOffNotice = observer(function SameDayCutOffNotice() {
  useAnnouncement(`${texts.billpayDialogErrorText} ${cutOffTexts.bpDialogBodyInfo}`);
  return (
    <View role="alert" style={styles.notice}>
      <ImageSourceView source={texts.datePickerBillDueDateIcon} style={styles.picture} />
      <AppText token="headline9">{texts.billpayDialogErrorText}</AppText>
      <AppText token="bodyText2" style={styles.centred}>
        {cutOffTexts.bpDialogBodyInfo}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  months: { gap: 24 },
  notice: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 30 },
  picture: { width: 140, height: 140 },
  centred: { textAlign: 'center' },
});
