import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AppText } from '@/design-system/text/AppText';
import type { AutoPayController } from '../controllers/AutoPayController';
import { agreementTexts, autoPaySourceTexts as texts } from '../texts/autoPaySourceTexts';
import { showAutoPayAgreement } from './showAutoPayAgreement';

/** What the cardholder allows the bank, and the tick without which nothing is set up. */
export const AutoPayAuthorization = observer(function AutoPayAuthorization(props: { autoPay: AutoPayController }) {
  const { account, form } = props.autoPay;
  const showAgreement = () => {
    if (account) return void showAutoPayAgreement(account);
    const { addBankAccountErrorDescOnAgreement, autoPayAddBankAccountErrorTitle } = brandCommonTexts;
    showAppErrorDialog(addBankAccountErrorDescOnAgreement, { title: autoPayAddBankAccountErrorTitle });
  };
  return (
    <View>
      <AppText token="bodyText2">{ContentPlaceholders.fillPlainText(agreementTexts.authorization)}</AppText>
      <LinkContext value={showAgreement}>
        <ConsentCheckRow
          testID="autoPayUpdateAgreement"
          errorTestID="autoPayAgreementErrorText"
          label={texts.agreement}
          isChecked={form.values.isAgreed}
          errorText={form.errors.isAgreed}
          onChange={isAgreed => form.change({ isAgreed })}
        />
      </LinkContext>
    </View>
  );
});
