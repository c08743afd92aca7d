import { decodeHTML } from 'entities/decode';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { fillText } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { stripHtml } from '@/core/util/formatting/html';
import { formatCurrency } from '@/core/util/formatting/money';
import { RewardsSummaryRepository } from '../data/rewardsSummary';
import { offersTexts, balanceTexts as texts } from '../texts/rewardsTexts';
import { trackRedemptionElsewhere, visitPartner } from './leaveApp';
import { openRewardsCatalog } from './openRewardsCatalog';
import { RewardsController } from './RewardsController';
import { refuseDuringUpgrade } from './refuseDuringUpgrade';
import { startRedemption } from './startRedemption';

interface BalanceCard {
  title: string;
  /** Why there is nothing to redeem yet. */
  note: string;
  actionLabel: string;
  /** What a screen reader says instead. */
  spokenAction?: string;
  /** Undefined where the brand has nothing to which a button could lead. */
  act?: () => unknown;
}

/** What the card on top says of the balance, and what can be done with it. Call it while drawing. */
export function balanceCard(): BalanceCard {
  return { ...wordsOfUse(), note: balanceNote(), act: actionOfBalance() };
}

function wordsOfUse() {
  const { canRedeemCatalog, displayRewardsAmount } = LocalStorageService.readClientCapabilities();
  const { canRedeemMoney } = controllerOf(RewardsController);
  if (canRedeemCatalog || canRedeemMoney) {
    const spokenAction = canRedeemMoney ? undefined : texts.redeemAccessibility;
    return { title: titleOf(texts.useYourRewards), actionLabel: texts.redeem, spokenAction };
  }
  return displayRewardsAmount
    ? { title: titleOf(texts.availableRewards), actionLabel: texts.keepEarning }
    : { title: titleOf(texts.rewardsBalance), actionLabel: texts.yourRewards };
}

// The bank writes them as HTML, with its references escaped once more.
const titleOf = (html: string) => stripHtml(decodeHTML(html)).replace(/\s+/g, ' ').trim();

function balanceNote(): string {
  const { balance, hasPoints, redeemableAmount, minimumAmount } = controllerOf(RewardsController);
  if (balance === null) return '';
  if (balance < 0) return texts.negative;
  const hasActivity = !!controllerOf(RewardsSummaryRepository).value?.pointRewardsTransactionList.length;
  if (balance === 0) return hasActivity ? texts.allRedeemed : texts.none;
  // That amount counts for money only: the catalogue is open to all.
  if (hasPoints && LocalStorageService.readClientCapabilities().canRedeemCatalog) return '';
  const isTooLittle = redeemableAmount !== undefined && redeemableAmount < minimumAmount;
  // The text has a dollar sign of its own.
  return isTooLittle ? fillText(texts.belowMinimum, { minimumAmount: formatCurrency(minimumAmount).slice(1) }) : '';
}

function actionOfBalance(): BalanceCard['act'] {
  if (controllerOf(RewardsController).canRedeemMoney) return unlessUnsure(startRedemption);
  if (texts.brandWebsiteUrl) return unlessUnsure(() => visitSite(texts.brandWebsiteUrl));
  const { canRedeemCatalog, displayRewardsAmount } = LocalStorageService.readClientCapabilities();
  if (canRedeemCatalog) return unlessUnsure(openRewardsCatalog);
  const { exploreLink } = offersTexts;
  return displayRewardsAmount && exploreLink ? unlessUnsure(() => visitSite(exploreLink)) : undefined;
}

async function visitSite(url: string) {
  if (refuseDuringUpgrade()) return;
  if (await visitPartner(url)) trackRedemptionElsewhere();
}

/** While the bank cannot tell the balance, people hear that instead. */
const unlessUnsure = (act: () => unknown) => () =>
  controllerOf(AccountDetailsNotifier).rewardsApiFailure
    ? controllerOf(AlertBannerManager).addRewardsApiFailureAlert()
    : act();
