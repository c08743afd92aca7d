import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { BrandGround } from '@/components/frames/BrandGround';
import { HomeTile } from '@/components/frames/HomeTile';
import { FailureNotice } from '@/components/loader/FailureNotice';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { FittedText } from '@/design-system/text/FittedText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { balanceCard } from '../controllers/balanceCard';
import { loadRewards } from '../controllers/loadRewards';
import { RewardsController } from '../controllers/RewardsController';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { balanceFailureTexts, balanceTexts as texts } from '../texts/rewardsTexts';

/** What there is to redeem, and the way to it. Some brands tell the amount only on their web site. */
export const RewardBalanceCard = observer(function RewardBalanceCard() {
  const { displayRewardsAmount } = LocalStorageService.readClientCapabilities();
  return (
    <HomeTile testID="cardWidget" style={styles.card}>
      <BrandGround pictureUrl={texts.picture.url} />
      <DesignThemeContext value={themeOnPage('brand', useDesignTheme())}>
        {displayRewardsAmount ? <FetchedBalance /> : <CardWords note={texts.noAmount} />}
      </DesignThemeContext>
    </HomeTile>
  );
});

const FetchedBalance = observer(function FetchedBalance() {
  const rewards = useController(RewardsSummaryRepository);
  if (rewards.status !== 'failed') return <FetchedPart of={rewards}>{() => <Balance />}</FetchedPart>;
  return (
    <>
      <AppText role="heading" token="headline9" style={styles.centred}>
        {balanceFailureTexts.title}
      </AppText>
      <FailureNotice onTryAgain={loadRewards}>{balanceFailureTexts.message}</FailureNotice>
    </>
  );
});

const Balance = observer(function Balance() {
  const { balance, balanceText } = useController(RewardsController);
  return <CardWords amount={balanceText} isNegative={(balance ?? 0) < 0} note={balanceCard().note} />;
});

interface CardWordsProps {
  amount?: string;
  isNegative?: boolean;
  note: string;
}

const CardWords = observer(function CardWords({ amount, isNegative, note }: CardWordsProps) {
  const { title, actionLabel, spokenAction, act } = balanceCard();
  return (
    <>
      <AppText role="heading" token="headline9" style={styles.centred}>
        {title}
      </AppText>
      {amount ? (
        <FittedText token="headline3" color={isNegative ? colors.amber : undefined}>
          {amount}
        </FittedText>
      ) : null}
      {[note, texts.description].filter(Boolean).map((words, index) => (
        <AppText key={index} token="bodyText1" style={styles.centred}>
          {words}
        </AppText>
      ))}
      {act ? (
        <PrimaryButton testID="redeemRewardButton" aria-label={spokenAction} onPress={act}>
          {actionLabel}
        </PrimaryButton>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  // Nothing moves when the amount comes.
  card: { overflow: 'hidden', justifyContent: 'center', minHeight: 176 },
  centred: { textAlign: 'center' },
});
