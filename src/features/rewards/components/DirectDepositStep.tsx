import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { Form } from '@/components/fields/Form';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { expandContractions } from '@/core/util/formatting/speech';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import { bankAccountItem } from '@/features/payments/components/bankAccountItem';
import { mostBankAccounts } from '@/features/payments/data/bankAccounts';
import { sourceAndDateTexts as paymentTexts } from '@/features/payments/texts/sourceAndDateTexts';
import { useOnShow } from '@/navigation/useOnShow';
import { DirectDepositController } from '../controllers/DirectDepositController';
import type { RedeemController } from '../controllers/RedeemController';
import { depositPage } from '../controllers/trackRewards';
import type { DirectDepositAccounts } from '../data/directDepositAccounts';
import { directDepositTermsTexts, directDepositTexts as texts } from '../texts/redeemTexts';
import { AmountToRedeem } from './RedemptionAmount';
import { RedemptionTerms } from './RedemptionTerms';

/** To which bank account the amount goes. */
export const DirectDepositStep = observer(function DirectDepositStep({ redemption }: { redemption: RedeemController }) {
  const [deposit] = useState(() => new DirectDepositController(redemption));
  useEffect(() => deposit.followAccounts(), [deposit]);
  useTrackedPage(depositPage, { loggedIn: true });
  return (
    <Form refusals={deposit.form.refusals}>
      <View style={styles.step}>
        <AmountToRedeem redemption={redemption} />
        <View style={styles.intro}>
          <AppText role="heading" aria-level={2} token="headline7">
            {texts.title}
          </AppText>
          <AppText token="bodyText1" aria-label={expandContractions(texts.description)} style={styles.centred}>
            {texts.description}
          </AppText>
        </View>
        <FetchedPart of={redemption.accounts}>{known => <DepositForm deposit={deposit} known={known} />}</FetchedPart>
      </View>
    </Form>
  );
});

interface DepositFormProps {
  deposit: DirectDepositController;
  known: DirectDepositAccounts;
}

const DepositForm = observer(function DepositForm({ deposit, known }: DepositFormProps) {
  const { accounts, hasPaymentRestriction } = known;
  const { form } = deposit;
  return (
    <>
      <WhiteCard>
        {accounts.length === 0 ? (
          <WithoutAccount deposit={deposit} />
        ) : (
          <ItemDropdownSelector
            testID="rewardsDirectDepositBankDropDown"
            label={texts.payTo}
            hint={paymentTexts.selectPaymentSourceText}
            items={accounts.map(bankAccountItem)}
            value={form.values.bankAccountId}
            errorText={form.errors.bankAccountId}
            onChange={bankAccountId => form.change({ bankAccountId })}
          />
        )}
        {hasPaymentRestriction ? <AppText token="bodyText2">{texts.restricted}</AppText> : null}
        {!hasPaymentRestriction && accounts.length < mostBankAccounts ? (
          <View style={styles.start}>
            <InlineLinkWithIcon
              testID="directDepositAddAnAccountText"
              aria-label={paymentTexts.addPaymentSourceText}
              onPress={deposit.addAccount}
            >
              {texts.addAccount}
            </InlineLinkWithIcon>
          </View>
        ) : null}
      </WhiteCard>
      <RedemptionTerms
        form={form}
        texts={directDepositTermsTexts}
        testID="directDepositTermsCheckBox"
        onAgree={deposit.agree}
      />
      <PrimaryButton
        size="large"
        testID="directDepositRedeemButton"
        aria-label={texts.redeemAccessibility}
        onPress={deposit.submit}
      >
        {texts.redeem}
      </PrimaryButton>
    </>
  );
});

/** Leads on by itself, but only who looks at this page: others have gone to another tab while the bank was asked. */
const WithoutAccount = observer(function WithoutAccount({ deposit }: { deposit: DirectDepositController }) {
  useOnShow(() => void deposit.startWithoutAccount());
  return null;
});

const styles = StyleSheet.create({
  step: { gap: 20 },
  intro: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  start: { flexDirection: 'row' },
});
