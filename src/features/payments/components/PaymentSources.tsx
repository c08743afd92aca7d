import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { PageNotice } from '@/components/alerts/PageNotice';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useFetched } from '@/components/loader/useFetched';
import { controllerOf, useController } from '@/core/scopes/useController';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { deleteBankAccount } from '../controllers/deleteBankAccount';
import { type BankAccountModel, BankAccountRepository, mostBankAccounts } from '../data/bankAccounts';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { paymentActivityTexts } from '../texts/paymentActivityTexts';
import { paymentInfoTexts as texts } from '../texts/paymentInfoTexts';
import { bankAccountItem } from './bankAccountItem';

/** The accounts from which the card is paid. One that is about to pay cannot be changed. */
export const PaymentSources = observer(function PaymentSources() {
  const bankAccounts = useController(BankAccountRepository);
  const scheduled = useController(SchedulePaymentRepository);
  useFetched(scheduled);
  return (
    <View style={styles.section}>
      <AppText
        role="heading"
        aria-level={2}
        aria-label={texts.billpayPaymentInfoPaymentSourceTextAccessibility}
        token="headline8"
      >
        {texts.billpayPaymentInfoPaymentSourceText}
      </AppText>
      {bankAccounts.isInDoubt ? <PageNotice>{paymentActivityTexts.inDoubt}</PageNotice> : null}
      <FetchedPart of={bankAccounts}>
        {accounts => (
          <>
            {accounts.length > 0 ? (
              <FetchedPart of={scheduled}>
                {payments => (
                  <WhiteCard style={styles.card}>
                    {accounts.map((account, index) => (
                      <PaymentSource
                        key={account.id}
                        account={account}
                        index={index}
                        isPaying={payments.some(({ accountId }) => accountId === account.id)}
                      />
                    ))}
                  </WhiteCard>
                )}
              </FetchedPart>
            ) : null}
            <WayToAnother accountCount={accounts.length} />
          </>
        )}
      </FetchedPart>
    </View>
  );
});

const WayToAnother = observer(function WayToAnother({ accountCount }: { accountCount: number }) {
  if (accountCount >= mostBankAccounts) {
    return (
      <AppText testID="paymentSourceLimitKey" token="bodyText2">
        {texts.billpayPaymentInfoLimitErrorText}
      </AppText>
    );
  }
  return (
    <SecondaryButton testID="paymentInfoButton" onPress={() => edit()}>
      {texts.billpayPaymentInfoCta}
    </SecondaryButton>
  );
});

function edit(source?: BankAccountModel) {
  controllerOf(AlertBannerManager).removeFirstDismissible();
  void PaymentInfoRoutes.pushAddPaymentSource(source && { source });
}

interface PaymentSourceProps {
  account: BankAccountModel;
  index: number;
  /** A payment from it is scheduled. */
  isPaying: boolean;
}

const PaymentSource = observer(function PaymentSource({ account, index, isPaying }: PaymentSourceProps) {
  const { primary } = useDesignTheme().colors;
  const { label, spokenLabel } = bankAccountItem(account);
  return (
    <View testID={`bankAccountItem${index}`} style={[styles.account, index > 0 && styles.further]}>
      <View style={styles.words}>
        <AppText token="headline10" letterSpacing={0} aria-label={spokenLabel}>
          {label}
        </AppText>
        {isPaying ? (
          <AppText testID="accountLockedDetailKey" token="bodyText2">
            {texts.billpayPaymentInfoNonEditableErrorText}
          </AppText>
        ) : null}
      </View>
      {isPaying ? (
        <View
          accessible
          role="img"
          aria-label={`${texts.paymentInfoLockIcon} ${spokenLabel}`}
          testID="accountLockedIcon"
        >
          <DesignIcon icon="lock" size={24} color={primary} />
        </View>
      ) : (
        <>
          <ActionIconButton
            icon="edit"
            size={24}
            color={primary}
            aria-label={`${texts.paymentInfoEditIcon} ${spokenLabel}`}
            testID="bankAccountItemEdit"
            onPress={() => edit(account)}
          />
          <ActionIconButton
            icon="trash"
            size={24}
            color={primary}
            aria-label={`${texts.paymentInfoDeleteIcon1} ${spokenLabel}`}
            testID="bankAccountItemDelete"
            onPress={() => deleteBankAccount(account)}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 16 },
  card: { gap: 0, paddingVertical: 4 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: 64, paddingVertical: 12 },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lineGrey },
  words: { flex: 1, gap: 4 },
});
