import { observer } from 'mobx-react-lite';
import type { CardPerksBlock } from '@/content/documents/RewardsContent';
import { SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { RewardsRoutes } from '@/navigation/destinations/RewardsRoutes';
import { showMoreDetails } from '../controllers/showMoreDetails';
import { trackRewards } from '../controllers/trackRewards';
import { perksTexts as texts } from '../texts/rewardsTexts';
import { PerksCard } from './PerksCard';

/** What the card brings besides rewards. */
export const CardPerks = observer(function CardPerks({ perks }: { perks: CardPerksBlock }) {
  const { title, description, buttonText, moreDetails } = perks;
  return (
    <PerksCard
      title={title ?? ''}
      picture={perks.backgroundImage}
      emblem={perks.cardPerksImage}
      description={description ?? ''}
      items={perks.cardPerksItems}
    >
      <SecondaryButton
        size="mediumSmall"
        testID="reviewFullList"
        aria-label={texts.reviewFullListAccessibility}
        onPress={() => RewardsRoutes.pushProgramDetails()}
      >
        {buttonText ?? texts.reviewFullList}
      </SecondaryButton>
      {moreDetails?.moreDetailsCTA ? (
        <TertiaryButton
          size="mediumSmall"
          onPress={() => {
            trackRewards('Card Benefits and Rewards More Details CTA');
            showMoreDetails(moreDetails);
          }}
        >
          {moreDetails.moreDetailsCTA}
        </TertiaryButton>
      ) : null}
    </PerksCard>
  );
});
