import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { FormError } from '@/components/fields/FormError';
import { spokenErrorText } from '@/components/fields/spokenTexts';
import { RadioRow } from '@/components/selectors/RadioRow';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useAnnouncement } from '@/platform/useAnnouncement';
import type { BalanceTransferPayee } from '../data/balanceTransfer';
import { payeeTexts as texts } from '../texts/transferStepTexts';

/** Asks to which address the money goes; undefined when it is not among them. */
export async function choosePayee(payees: readonly BalanceTransferPayee[]): Promise<BalanceTransferPayee | undefined> {
  const answer = await showDialog<BalanceTransferPayee | 'none'>(
    choose => <BalanceTransferPayeeDialog payees={payees} onChoose={choose} />,
    { name: 'Balance Transfer Payees', backAnswer: 'none' },
  );
  return answer === 'none' ? undefined : answer;
}

interface PayeeDialogProps {
  payees: readonly BalanceTransferPayee[];
  onChoose(payee: BalanceTransferPayee | 'none'): void;
}

const BalanceTransferPayeeDialog = observer(function BalanceTransferPayeeDialog({
  payees,
  onChoose,
}: PayeeDialogProps) {
  const [chosen, setChosen] = useState<BalanceTransferPayee>();
  const [isMissed, setMissed] = useState(false);
  const hasError = isMissed && !chosen;
  // No form leads to what is missing here.
  useAnnouncement(hasError ? spokenErrorText(texts.missing) : undefined);
  const save = () => {
    if (!chosen) return setMissed(true);
    track('Balance Transfer Bank Account Save');
    onChoose(chosen);
  };
  const giveUp = () => {
    track('Balance Transfer I don’t see my bank');
    onChoose('none');
  };
  return (
    <BaseDialog
      title={texts.title}
      onClose={() => onChoose('none')}
      buttons={
        <>
          <PrimaryButton size="large" testID="balanceTransferBankAddressSaveButton" onPress={save}>
            {texts.save}
          </PrimaryButton>
          <TertiaryButton testID="balanceTransferCancelPayeeSelection" onPress={giveUp}>
            {texts.notListed}
          </TertiaryButton>
        </>
      }
    >
      <AppText token="bodyText1">{texts.subtitle}</AppText>
      <NamedGroup role="radiogroup" aria-label={texts.title} style={styles.payees}>
        {payees.map(payee => {
          const { billerId, bankName, bankAddress, bankCity, bankState } = payee;
          const address = [bankAddress, bankCity, bankState].join(', ');
          return (
            <RadioRow
              key={billerId + address}
              testID="bankAddressList"
              aria-label={`${bankName}, ${address}`}
              isSelected={payee === chosen}
              hasError={hasError}
              onSelect={() => setChosen(payee)}
            >
              <View style={styles.payee}>
                <AppText token="headline10">{bankName}</AppText>
                <AppText token="bodyText1">{address}</AppText>
              </View>
            </RadioRow>
          );
        })}
      </NamedGroup>
      {hasError ? <FormError>{texts.missing}</FormError> : null}
    </BaseDialog>
  );
});

const track = (action: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Step 1 Save Dialog', action, { loggedIn: true });

const styles = StyleSheet.create({
  payees: { gap: 8, marginVertical: 12 },
  payee: { flex: 1 },
});
