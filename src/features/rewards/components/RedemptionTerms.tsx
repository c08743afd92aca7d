import { decodeHTML } from 'entities/decode';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import type { FormState } from '@/components/fields/FormState';
import { stripHtml } from '@/core/util/formatting/html';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { openRewardsTerms } from '@/features/settings/controllers/policies';
import { policyTexts } from '@/features/settings/texts/policyTexts';
import type { directDepositTermsTexts, statementCreditTermsTexts } from '../texts/redeemTexts';

interface RedemptionTermsProps {
  form: FormState<{ isAgreed: boolean }>;
  texts: typeof statementCreditTermsTexts | typeof directDepositTermsTexts;
  testID: string;
  onAgree(isAgreed: boolean): void;
}

/** What the cardholder asks the bank for, its terms, and the tick without which nothing is redeemed. */
export const RedemptionTerms = observer(function RedemptionTerms(props: RedemptionTermsProps) {
  const { form, texts, testID, onAgree } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <View style={styles.terms}>
      <AppText role="heading" aria-level={2} token="headline10">
        {stripHtml(decodeHTML(texts.heading)).trim()}
      </AppText>
      <AppText token="bodyText2">
        {texts.request}
        <TextLink
          aria-label={policyTexts.rewardsTermsAccessibility}
          style={{ color: accent, fontWeight: 700 }}
          onPress={openRewardsTerms}
        >
          {texts.terms}
        </TextLink>
      </AppText>
      <ConsentCheckRow
        testID={testID}
        isChecked={form.values.isAgreed}
        onChange={onAgree}
        label={texts.agree}
        errorText={form.errors.isAgreed}
      />
    </View>
  );
});

const styles = StyleSheet.create({ terms: { gap: 8 } });
