/** Money that cardholders take as a statement credit or to their bank. */
const cash = {
  canRedeemCashbackDirectDeposit: true,
  canRedeemStatementCredit: true,
  displayRewardsAmount: true,
  rewardsInfoRewardProgramType: ['Dollars'],
};

/** How brands differ in what they give for purchases; all others pay cash. */
const programsAt = (origin: string): Record<string, object> => ({
  tesselrewards: {
    canRedeemCatalog: true,
    derivedRewardsCatalogURL: `${origin}/web/rewards-catalog`,
    displayRewardsAmount: true,
    enableRewardsBoostBonus: true,
    rewardsInfoRewardProgramType: ['Points'],
    showFeaturedRewardsOffers: true,
  },
  harborhome: {
    displayRewardsAmount: true,
    enableDisplayExpiredCert: true,
    enableDisplayRedeemedCert: true,
    enableRewardsAutoFulfillCertificates: true,
    enableRewardsCertBarCodeImage: true,
    enableRewardsCertPinNo: true,
    enableRewardsCertPresentment: true,
    rewardsInfoRewardProgramType: ['Dollars'],
  },
  // Tells the balance only on its web site.
  lakeside: { displayRewardsAmount: false, rewardsInfoRewardProgramType: ['Dollars'] },
});

/** `origin` is that of the sandbox, which plays the partner's catalogue, too. */
export const rewardPropertiesOf = (brandId: string, origin: string) => programsAt(origin)[brandId] ?? cash;
