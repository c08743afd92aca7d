import { observer } from 'mobx-react-lite';
import type { CatalogBlock } from '@/content/documents/RewardsContent';
import { fillHtml } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { openRewardsCatalog } from '../controllers/openRewardsCatalog';
import { trackRewards } from '../controllers/trackRewards';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { rewardWords, perksTexts as texts } from '../texts/rewardsTexts';
import { PerksCard } from './PerksCard';

/** What points can be spent on. */
export const CatalogCard = observer(function CatalogCard({ catalog }: { catalog: CatalogBlock }) {
  const type = useController(RewardsSummaryRepository).value?.currencyType.toLowerCase() || rewardWords.points;
  const { title, catalogImage, description, catalogItems, buttonText } = catalog;
  return (
    <PerksCard
      title={title ?? 'NA'}
      picture={catalogImage}
      description={fillHtml(description ?? '', { type })}
      items={catalogItems}
    >
      <PrimaryButton
        size="mediumSmall"
        testID="accessFullCatalog"
        aria-label={texts.spokenAccessFullCatalog}
        onPress={openCatalog}
      >
        {buttonText ?? 'NA'}
      </PrimaryButton>
    </PerksCard>
  );
});

function openCatalog() {
  trackRewards('Rewards Page Access Full Catalog Link');
  void openRewardsCatalog();
}
