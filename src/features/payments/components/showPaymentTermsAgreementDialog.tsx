import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showTodaysWords } from '@/components/consent/showTodaysWords';
import { SheetWithNotice } from '@/components/dialogs/SheetWithNotice';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { Form } from '@/components/fields/Form';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { stripHtml } from '@/core/util/formatting/html';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { screenSize } from '@/design-system/scaling/screenSize';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { PaymentTermsController } from '../controllers/PaymentTermsController';
import { paymentTermsTexts as texts } from '../texts/paymentTermsTexts';

type Answer = 'accepted' | 'failed' | 'closed';

/** Asks for the consent without which nobody can pay online; true when the cardholder has given it. */
export async function showPaymentTermsAgreementDialog(): Promise<boolean> {
  await showTodaysWords('paymentTerms');
  const terms = new PaymentTermsController();
  const answer = await showDialog<Answer>(close => <PaymentTermsDialog terms={terms} onAnswer={close} />, {
    name: 'Payment Terms Agreement',
    backAnswer: 'closed',
  });
  terms.moveNoticeToPage();
  if (answer === 'failed') {
    showAppErrorDialog(technicalGlitch, { title: texts.paymentTermsErrorDialogTitle1, durationMs: 200 });
  }
  return answer === 'accepted';
}

interface PaymentTermsDialogProps {
  terms: PaymentTermsController;
  onAnswer(answer: Answer): void;
}

const PaymentTermsDialog = observer(function PaymentTermsDialog({ terms, onAnswer }: PaymentTermsDialogProps) {
  const { form, notice, emailFailure } = terms;
  useAnnouncement(emailFailure && stripHtml(emailFailure));
  const accept = async () => {
    const answer = await terms.accept();
    if (answer) onAnswer(answer);
  };
  return (
    <SheetWithNotice
      type="bottomSheet"
      notice={notice}
      onCloseNotice={terms.closeNotice}
      title={ContentPlaceholders.fillPlainText(texts.termsAndConditionBillpayTitle)}
      closeTestID="paymentTermsDialogCloseButton"
      onClose={() => onAnswer('closed')}
      buttons={
        <Form refusals={form.refusals}>
          <ConsentCheckRow
            testID="paymentTermsDialogCheckBox"
            errorTestID="billPayTermsDialogCheckboxError"
            isChecked={form.values.isAccepted}
            onChange={terms.setAccepted}
            label={texts.billPayDialogCheckBoxTncText}
            errorText={form.errors.isAccepted}
          />
          {emailFailure ? (
            // However long it is, the terms stay in sight.
            <ScrollView role="alert" style={[styles.failure, { maxHeight: screenSize.height * 0.15 }]}>
              <DesignHtmlText html={emailFailure} token="bodyText2" isError />
            </ScrollView>
          ) : null}
          <PrimaryButton
            testID="billPayTermsDialogContinueButton"
            aria-label={texts.billpayDialogPrimaryButtonCtaAccessibility}
            onPress={accept}
          >
            {texts.billpayDialogPrimaryButtonCta}
          </PrimaryButton>
          <View style={styles.copies}>
            <View style={styles.copy}>
              <SecondaryButton
                size="small"
                testID="billPaymentConfirmationEmailTermsDialog"
                aria-label={texts.billpayDialogSecondaryButtonCtaAccessibility}
                onPress={terms.email}
              >
                {texts.billpayDialogSecondaryButtonCta}
              </SecondaryButton>
            </View>
            <View style={styles.copy}>
              <TertiaryButton
                size="small"
                testID="paymentTermsDialogPrintButton"
                aria-label={texts.billpayDialogTertiaryButtonCtaAccessibility}
                onPress={terms.print}
              >
                {texts.billpayDialogTertiaryButtonCta}
              </TertiaryButton>
            </View>
          </View>
        </Form>
      }
    >
      <DesignHtmlText html={terms.agreementHtml} token="bodyText2" />
    </SheetWithNotice>
  );
});

const styles = StyleSheet.create({
  failure: { flexGrow: 0 },
  copies: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  copy: { flexShrink: 1 },
});
