import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { Form } from '@/components/fields/Form';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { PaymentPage } from '@/features/payments/components/PaymentPage';
import { useWayToNewAccount } from '@/features/payments/components/useWayToNewAccount';
import { followAccounts } from '@/features/payments/controllers/chosenAccount';
import { BankAccountRepository } from '@/features/payments/data/bankAccounts';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import type { AutoPaySourceRouteArgs } from '@/navigation/destinations/PaymentRoutes';
import type { PageProps } from '@/navigation/Route';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { useSystemBack } from '@/navigation/useSystemBack';
import { AutoPayAccountField } from '../components/AutoPayAccountField';
import { AutoPayAuthorization } from '../components/AutoPayAuthorization';
import { AutoPayReviewCard } from '../components/AutoPayReviewCard';
import { dayOfTheMonth, dueDayTip, PaymentDay } from '../components/PaymentDay';
import { AutoPayController } from '../controllers/AutoPayController';
import { amountLabel } from '../controllers/amountLabel';
import { leaveAutoPay } from '../controllers/leaveAutoPay';
import { autoPaySourceTexts as texts } from '../texts/autoPaySourceTexts';
import { autoPayTexts } from '../texts/autoPayTexts';

/** The second step to automatic payment: from which account, since when, and the cardholder's word that it may be done. */
export const AutoPaySourcePage = observer(function AutoPaySourcePage({ extra }: PageProps<AutoPaySourceRouteArgs>) {
  const { choice, isUpdate = false } = extra;
  const [autoPay] = useState(() => new AutoPayController(choice));
  const { form, start, dueDay } = autoPay;
  const { isAutoPayEnrolled } = useController(AccountSummaryCache);
  const addAccount = useWayToNewAccount(form, AutoPayRoutes.pushAddAutoPaySource);
  // What is only reviewed changes in its own sheet.
  useEffect(() => (isUpdate ? undefined : followAccounts(form)), [form, isUpdate]);
  useEffect(() => autoPay.followChoice(), [autoPay]);
  useTrackedPage(isUpdate ? 'Agree to Terms Page' : 'Autopay - Step Two', { loggedIn: true });
  useSurveyScreen('Automatic Payment Page');
  useSystemBack(leaveAutoPay);

  const submit = async () => {
    const done = await autoPay.submit();
    if (done) await AutoPayRoutes.replaceWithAutoPayConfirmation(done);
  };
  const reviewTitle = isAutoPayEnrolled ? autoPayTexts.manage : autoPayTexts.setUp;
  return (
    <Form refusals={form.refusals}>
      <PaymentPage
        testID="autoPaySourceKey"
        title={isUpdate ? reviewTitle : undefined}
        onBack={leaveAutoPay}
        needs={useController(BankAccountRepository)}
      >
        {isUpdate ? <AutoPayReviewCard autoPay={autoPay} /> : <SelectedAmount autoPay={autoPay} />}
        <WhiteCard>
          {isUpdate ? null : <AutoPayAccountField form={form} onAddAccount={addAccount} />}
          <PaymentDay
            label={autoPayTexts.paymentDate}
            helpLabel={autoPayTexts.paymentDateHelp}
            toolTip={dueDayTip(dueDay)}
            testID="autoPaySourceContainerTooltip"
          >
            {dayOfTheMonth(dueDay)}
          </PaymentDay>
          <PageNotice>
            {fillHtml(texts.beginDate, {
              beginDate: formatDateMmDdYyyy(start.value?.nextDueDate) || autoPayTexts.nextDueDate,
            })}
          </PageNotice>
        </WhiteCard>
        <AutoPayAuthorization autoPay={autoPay} />
        <TwoButtonColumn>
          <PrimaryButton
            size="large"
            testID="autoPaySubmitButton"
            aria-label={texts.submitAccessibility}
            onPress={submit}
          >
            {texts.submit}
          </PrimaryButton>
          <SecondaryButton
            size="large"
            testID="autoPayCancelButton"
            aria-label={texts.cancelAccessibility}
            onPress={askToCancel}
          >
            {texts.cancel}
          </SecondaryButton>
        </TwoButtonColumn>
      </PaymentPage>
    </Form>
  );
});

const SelectedAmount = observer(function SelectedAmount({ autoPay }: { autoPay: AutoPayController }) {
  const { type, otherAmount } = autoPay.form.values;
  return (
    <View accessible style={styles.amount}>
      <AppText token="bodyText2" weight={700}>
        {texts.youSelected}
      </AppText>
      <AppText role="heading" token={type === 'otherAmount' ? 'headline2' : 'headline6'}>
        {amountLabel(type, otherAmount)}
      </AppText>
    </View>
  );
});

const askToCancel = () =>
  showAppErrorDialog(texts.cancelMessage, {
    title: texts.cancelTitle,
    neutralTitle: true,
    primaryLabel: autoPayTexts.yesCancel,
    onPrimary: leaveAutoPay,
  });

const styles = StyleSheet.create({ amount: { alignItems: 'center', gap: 4 } });
