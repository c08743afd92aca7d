import { observer } from 'mobx-react-lite';
import { PageNotice } from '@/components/alerts/PageNotice';
import { useController } from '@/core/scopes/useController';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { redeemTexts } from '../texts/redeemTexts';

/** Stands on each page that would show the redemption of which nobody knows. */
export const UnclearRedemption = observer(function UnclearRedemption() {
  return useController(RewardsSummaryRepository).isInDoubt ? <PageNotice>{redeemTexts.inDoubt}</PageNotice> : null;
});
