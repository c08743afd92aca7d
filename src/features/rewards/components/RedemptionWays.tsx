import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FormError } from '@/components/fields/FormError';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { Unfolding } from '@/components/measuring/Unfolding';
import { RadioRow } from '@/components/selectors/RadioRow';
import { clientVariables } from '@/content/clientVariables';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf, useController } from '@/core/scopes/useController';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { RedeemController, RedemptionWay } from '../controllers/RedeemController';
import { RewardsController } from '../controllers/RewardsController';
import { catalogWayTexts, statementCreditTermsTexts, redeemWayTexts as texts } from '../texts/redeemTexts';
import { RedemptionTerms } from './RedemptionTerms';

/** What rewards can become, with what has to be agreed to. */
export const RedemptionWays = observer(function RedemptionWays({ redemption }: { redemption: RedeemController }) {
  const { ways, form } = redemption;
  return (
    <WhiteCard style={styles.card}>
      <NamedGroup role="radiogroup" aria-label={fillText(texts.group, { value: ways.length })}>
        {ways.map((way, index) => (
          <View key={way} style={index > 0 && styles.further}>
            <Way way={way} redemption={redemption} />
            {way === 'statementCredit' ? (
              <Unfolding isOpen={form.values.way === way}>
                <View style={styles.terms}>
                  <RedemptionTerms
                    form={form}
                    texts={statementCreditTermsTexts}
                    testID="rewardsStatementCreditTermsCheckBox"
                    onAgree={isAgreed => form.change({ isAgreed })}
                  />
                </View>
              </Unfolding>
            ) : null}
          </View>
        ))}
      </NamedGroup>
      <FormError style={styles.error}>{form.errors.way}</FormError>
    </WhiteCard>
  );
});

const Way = observer(function Way({ way, redemption }: { way: RedemptionWay; redemption: RedeemController }) {
  const { form, canChoose, choose, isBalanceTooLow } = redemption;
  const { minimumAmount } = useController(RewardsController);
  const theme = useDesignTheme();
  const isDisabled = !canChoose(way);
  const { title, details, spoken, testID, radioTestID } = describeWay(way, redemption);
  const text = isDisabled ? theme.colors.disabled : theme.colors.text;
  return (
    <DesignThemeContext value={{ ...theme, colors: { ...theme.colors, text } }}>
      <RadioRow
        testID={testID}
        radioTestID={radioTestID}
        isSelected={form.values.way === way}
        onSelect={() => choose(way)}
        disabled={isDisabled}
        hasError={form.errors.way !== undefined && !isDisabled}
        aria-label={spoken}
        style={styles.way}
      >
        <View style={styles.words}>
          <AppText token="headline9">
            {title}
            {way !== 'catalog' && isBalanceTooLow ? (
              <AppText testID="min-reward" token="bodyText2">
                {fillText(texts.minimum, { minimumAmount: formatCurrency(minimumAmount).replace(/^\$|\.00$/g, '') })}
              </AppText>
            ) : null}
          </AppText>
          <DesignHtmlText html={details} token="bodyText2" />
        </View>
      </RadioRow>
    </DesignThemeContext>
  );
});

function describeWay(way: RedemptionWay, { isBalanceTooLow, isQualifiedForDeposit }: RedeemController) {
  const type = clientVariables().rewardsInfoRewardProgramCurrencyPluralLowerCase ?? '';
  if (way === 'catalog') {
    return {
      title: catalogWayTexts.title,
      details: fillHtml(catalogWayTexts.details, { type }),
      spoken: texts.spokenCatalog,
      testID: 'rewardRedeemCatalogText',
      radioTestID: 'rewardsMarketPlaceRadioButton',
    };
  }
  if (way === 'statementCredit') {
    const { lastStatementBalance = null } = controllerOf(AccountSummaryCache).value?.payment ?? {};
    const statementBalance = lastStatementBalance === null ? '' : formatCurrency(lastStatementBalance);
    return {
      title: texts.statementCredit,
      details: fillHtml(texts.statementCreditDetails, { statementBalance }),
      spoken: isBalanceTooLow
        ? texts.statementCreditTooLow
        : fillText(texts.spokenStatementCredit, { statementBalance }),
      testID: 'rewardStatementCreditText',
      radioTestID: 'rewardsCreditOptionButton',
    };
  }
  const spoken = isQualifiedForDeposit ? texts.spokenDirectDeposit : texts.spokenDirectDepositNotQualified;
  return {
    title: texts.directDeposit,
    details: fillHtml(isQualifiedForDeposit ? texts.directDepositDetails : texts.directDepositNotQualified, { type }),
    spoken: isBalanceTooLow ? texts.directDepositTooLow : spoken,
    testID: 'rewardsDirectDepositText',
    radioTestID: 'rewardsDirectDepositRadioButton',
  };
}

const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lineGrey },
  way: { alignItems: 'flex-start', paddingVertical: 14 },
  words: { flex: 1, gap: 4 },
  error: { marginBottom: 10 },
  terms: { paddingLeft: 28, paddingBottom: 8 },
});
