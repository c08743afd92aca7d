/*
 * Shows the rewards balance on a brand picture, with a note where there is something to say and a
 * button to the rewards tab. The repository's status chooses between the failure text, the fetched
 * part's own waiting state and the balance. Once loaded, the balance takes its text from
 * RewardsController and not from the fetched value, which here serves only as the sign that there
 * is something to show. Everything on the picture is drawn in the brand theme.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { BrandGround } from '@/components/frames/BrandGround';
import { HomeTile } from '@/components/frames/HomeTile';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { controllerOf, useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { RewardsController } from '@/features/rewards/controllers/RewardsController';
import { RewardsSummaryRepository } from '@/features/rewards/data/rewardsSummary';
import { redeemTexts } from '@/features/rewards/texts/redeemTexts';
import { balanceFailureTexts } from '@/features/rewards/texts/rewardsTexts';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { rewardsNote } from '../controllers/rewardsNote';
import { rewardsNoteTexts, rewardsTileTexts as texts } from '../texts/homeTexts';

/** What the purchases have earned. */
export const RewardsTile = observer(function RewardsTile() {
  // A failure is caught before the fetched part is reached, so that the tile keeps its look and
  // shows the rewards wording.
  const rewards = useController(RewardsSummaryRepository);
  return (
    <HomeTile style={styles.tile}>
      <BrandGround pictureUrl={texts.picture.url} />
      <DesignThemeContext value={themeOnPage('brand', useDesignTheme())}>
        {rewards.status === 'failed' ? <Failure /> : <FetchedPart of={rewards}>{() => <Balance />}</FetchedPart>}
      </DesignThemeContext>
    </HomeTile>
  );
});

const Balance = observer(function Balance() {
  const { balanceText } = useController(RewardsController);
  const { isInDoubt } = useController(RewardsSummaryRepository);
  // May be empty, in which case there is no line below the balance. A 'negative' note also turns
  // the amount amber.
  const note = rewardsNote();
  // Doubt goes before the note: if both apply, only the doubt is told. The amount keeps the colour
  // that the note gives it.
  const words = isInDoubt ? redeemTexts.inDoubt : note && rewardsNoteTexts[note];
  return (
    <>
      <AppText role="heading" token="headline10">
        {texts.title}
      </AppText>
      <AppText testID="currentRewardAmount" token="headline5" color={note === 'negative' ? colors.amber : undefined}>
        {balanceText}
      </AppText>
      {words ? <AppText token="bodyText2">{words}</AppText> : null}
      <SecondaryButton testID="currentRewardButton" onPress={openRewards}>
        {texts.reviewRewards}
      </SecondaryButton>
    </>
  );
});

/**
 * The order matters. The old banner goes first, then the tab is opened and waited for, and only
 * then is the failure alert asked for. Asked for earlier, the alert could be the very banner that
 * removeFirstDismissible takes away.
 */
async function openRewards() {
  const banners = controllerOf(AlertBannerManager);
  banners.removeFirstDismissible();
  await controllerOf(BottomBarController).selectTab('rewards');
  banners.addRewardsApiFailureAlert();
}

/** In the place of a balance that the bank could not find out. */
const Failure = observer(function Failure() {
  return (
    <>
      <AppText role="heading" token="headline10">
        {balanceFailureTexts.title}
      </AppText>
      <AppText token="bodyText2">{balanceFailureTexts.message}</AppText>
    </>
  );
});

/**
 * Cuts the background picture off at the edges of the tile.
 */
const styles = StyleSheet.create({ tile: { overflow: 'hidden' } });
