import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { Form } from '@/components/fields/Form';
import { PaymentDueDateSelector } from '@/components/selectors/selectorFamily';
import { ordinalDay } from '@/core/util/dates/dateTexts';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import type { PaymentDueDateArgs } from '@/navigation/destinations/PaymentInfoRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { PaymentPage } from '../components/PaymentPage';
import { PaymentDueDateController } from '../controllers/PaymentDueDateController';
import { dueDateTermsTexts, paymentDueDateTexts as texts } from '../texts/paymentDueDateTexts';

/** Lets people choose on which day of the month their payments are due. */
export const PaymentDueDatePage = observer(function PaymentDueDatePage({ extra }: PageProps<PaymentDueDateArgs>) {
  const [dueDate] = useState(() => new PaymentDueDateController(extra.cycles));
  const { cycles, form } = dueDate;
  const { values, errors, change } = form;
  useSurveyScreen('Payment Due Date');

  const submit = async () => {
    if (await dueDate.submit()) router.pop(true);
  };
  return (
    <Form refusals={form.refusals}>
      <PaymentPage
        testID="paymentDueDateCTA"
        title={texts.paymentDueDateHeader}
        onBack={() => router.pop()}
        footer={
          <View style={styles.buttons}>
            <PrimaryButton
              testID="changedPaymentDueDateSubmitButton"
              aria-label={texts.paymentDueDateSumbitCtaAccessibility}
              onPress={submit}
            >
              {texts.paymentDueDateSumbitCta}
            </PrimaryButton>
            <SecondaryButton
              testID="changedPaymentDueDateCancelButton"
              aria-label={texts.paymentDueDateCancelCtaAccessibility}
              onPress={() => router.pop()}
            >
              {texts.paymentDueDateCancelCta}
            </SecondaryButton>
          </View>
        }
      >
        <DesignHtmlText html={texts.paymentDueDateHtmlDesc} token="bodyText1" />
        <PaymentDueDateSelector
          testID="paymentDueDateDropdown"
          label={texts.paymentDueDateDropDownHeader}
          items={cycles.map(({ cycleDueDay }) => ({
            value: String(cycleDueDay),
            label: `${ordinalDay(cycleDueDay)} of the month`,
          }))}
          value={values.dueDay}
          errorText={errors.dueDay}
          onChange={dueDay => change({ dueDay })}
        />
        <LinkContext value={showTerms}>
          <ConsentCheckRow
            testID="changePaymentDueDateTermsCheckBox"
            label={texts.paymentDueDateTncHtmlText}
            isChecked={values.isAgreed}
            errorText={errors.isAgreed}
            onChange={isAgreed => change({ isAgreed })}
          />
        </LinkContext>
      </PaymentPage>
    </Form>
  );
});

const showTerms = () =>
  showAlertCard(
    {
      type: 'bottomSheet',
      title: dueDateTermsTexts.paymentDueDateTncDialogDeader,
      message: texts.paymentDueDateTermsHtmlText,
      buttons: [
        {
          answer: 'close',
          label: texts.paymentDueDateTncDialogCloseCta,
          spoken: texts.paymentDueDateBottomSheetCloseAccessibility,
          testID: 'paymentDueDateTermsSubmitButton',
        },
      ],
      closeAnswer: 'close',
      closeLabel: texts.paymentDueDateBottomSheetCloseAccessibility,
      closesOutside: false,
    },
    { name: 'Payment Change Due Date Terms Dialog' },
  );

const styles = StyleSheet.create({ buttons: { gap: 16 } });
