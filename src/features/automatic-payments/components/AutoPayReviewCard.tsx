import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DetailRow } from '@/components/lists/DetailRow';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { AppText } from '@/design-system/text/AppText';
import { bankAccountItem } from '@/features/payments/components/bankAccountItem';
import type { AutoPayController } from '../controllers/AutoPayController';
import { amountLabel } from '../controllers/amountLabel';
import { spokenReviewTexts, reviewTexts as texts } from '../texts/editAutoPayTexts';
import { preferencesTexts } from '../texts/preferencesTexts';
import { showAmountExplanation } from './showAmountExplanation';
import { showEditAutoPaySheet } from './showEditAutoPaySheet';

/** Amount and account as they were chosen before, and the way to choose others. */
export const AutoPayReviewCard = observer(function AutoPayReviewCard({ autoPay }: { autoPay: AutoPayController }) {
  const { account, form } = autoPay;
  const { type, otherAmount, bankAccountId } = form.values;
  const source = account && bankAccountItem(account);
  const edit = async () => {
    const choice = await showEditAutoPaySheet({ type, otherAmount, bankAccountId });
    if (choice) form.change(choice);
  };
  return (
    <WhiteCard testID="updateAutoPaySetupScreen">
      <AppText role="heading" aria-level={2} token="headline10">
        {texts.title}
      </AppText>
      <DetailRow label={texts.amount}>
        {type === 'statementBalance' ? texts.statementBalance : amountLabel(type, otherAmount)}
      </DetailRow>
      <DetailRow label={texts.paymentSource} spoken={source?.spokenLabel}>
        {source?.label ?? ''}
      </DetailRow>
      <View style={styles.start}>
        <InlineLinkWithIcon
          testID="learnMoreAboutPaymentsButton"
          aria-label={preferencesTexts.learnMoreAccessibility}
          onPress={showAmountExplanation}
        >
          {texts.learnMore}
        </InlineLinkWithIcon>
      </View>
      <SecondaryButton
        testID="setAutoPaymentPreferencesButton"
        aria-label={spokenReviewTexts.returnToPreferences}
        onPress={edit}
      >
        {texts.returnToPreferences}
      </SecondaryButton>
    </WhiteCard>
  );
});

const styles = StyleSheet.create({ start: { flexDirection: 'row' } });
