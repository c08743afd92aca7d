import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { PageNotice } from '@/components/alerts/PageNotice';
import { Form } from '@/components/fields/Form';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame } from '@/components/frames/PageFrame';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { stripHtml } from '@/core/util/formatting/html';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';
import { DirectDepositStep } from '../components/DirectDepositStep';
import { RedemptionAmount } from '../components/RedemptionAmount';
import { RedemptionWays } from '../components/RedemptionWays';
import { RedeemController } from '../controllers/RedeemController';
import { RewardsController } from '../controllers/RewardsController';
import { choicePage } from '../controllers/trackRewards';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { redeemTexts as texts } from '../texts/redeemTexts';

/** Turns rewards into a statement credit, a deposit, or something of the partner's catalogue. */
export const RedeemRewardsPage = observer(function RedeemRewardsPage() {
  const [redemption] = useState(() => new RedeemController());
  const { form, redeemable, isDepositStep, leaveDepositStep } = redemption;
  useTrackedPage('Redeem Rewards Started', { loggedIn: true, screenName: choicePage });
  const { canRedeemDirectDeposit } = useController(RewardsController);
  const { isInDoubt } = useController(RewardsSummaryRepository);
  useEffect(() => {
    // Whether there is any decides who can choose a deposit.
    if (canRedeemDirectDeposit) void redemption.accounts.get();
  }, [redemption, canRedeemDirectDeposit]);
  useSystemBack(isDepositStep ? leaveDepositStep : undefined);
  const headline = form.values.way === 'catalog' ? texts.pointsHeadline : texts.headline;
  return (
    <PageFrame
      // Each step begins at its top.
      key={isDepositStep ? 'deposit' : 'choices'}
      testID="redeemRewardsPage"
      background={texts.background}
      header={<AccountHeaderBanner onBack={isDepositStep ? leaveDepositStep : () => router.pop()} />}
    >
      <AppText role="heading" token="headline6" style={styles.headline}>
        {inFewLines(headline)}
      </AppText>
      {isInDoubt ? <PageNotice>{texts.inDoubt}</PageNotice> : null}
      <FetchedPart of={redeemable}>
        {() => (isDepositStep ? <DirectDepositStep redemption={redemption} /> : <Choices redemption={redemption} />)}
      </FetchedPart>
    </PageFrame>
  );
});

/** Breaks where the bank's editors do, and only where there is no room for one line. */
const inFewLines = (html: string) =>
  html
    .split(/<br[^>]*>/)
    .map(line => stripHtml(line).trim().replaceAll(' ', '\u00a0'))
    .join(' ');

const Choices = observer(function Choices({ redemption }: { redemption: RedeemController }) {
  return (
    <Form refusals={redemption.form.refusals}>
      <View style={styles.choices}>
        <RedemptionAmount redemption={redemption} />
        <RedemptionWays redemption={redemption} />
        <PrimaryButton
          size="large"
          testID="rewardsRedeemContinueButton"
          aria-label={texts.continueAccessibility}
          onPress={redemption.goOn}
        >
          {texts.continue}
        </PrimaryButton>
      </View>
    </Form>
  );
});

const styles = StyleSheet.create({
  headline: { textAlign: 'center' },
  choices: { gap: 20 },
});
