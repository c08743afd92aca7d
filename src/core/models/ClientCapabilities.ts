import { color, flag, integer, memberOf, membersOf, orElse, type RecordOf, record, text } from '../records/record';

/** Kinds of payment protection that a brand offers. */
export const AccountVantelType = { none: 'none', pro: 'pro', hard: 'hard', soft: 'soft' } as const;
export type AccountVantelType = keyof typeof AccountVantelType;

/** What a cardholder can choose for the front of the card. */
export const CardImage = { image: 'i', logo: 'l', none: 'n' } as const;
export type CardImage = keyof typeof CardImage;

export const RewardsProgramType = {
  dollars: 'Dollars',
  catalog: 'catalog',
  catalogToggle: 'Catalog toggle',
  points: 'Points',
  none: 'None',
} as const;
export type RewardsProgramType = keyof typeof RewardsProgramType;

/**
 * What a card brand switches on or sets for its cardholders. The bank's document is stored as it came and decoded at
 * each start, so every value that cannot be read takes its default here.
 */
export const ClientCapabilities = record('ClientCapabilities', {
  accountVantelType: membersOf(AccountVantelType, 'none'),
  canRedeemCashbackDirectDeposit: flag(),
  canRedeemCatalog: flag(),
  canRedeemStatementCredit: flag(),
  cardType: text(),
  clientCardName: text(),
  clientDivision: text(),
  clientName: text(),
  clientPromoPlanDaysRemaining: orElse(integer(), 29),
  derivedCardLockUnlockEnabled: flag(),
  derivedRewardsCatalogURL: text(),
  displayRewardsAmount: flag(),
  displayVerticalCardArt: orElse(flag(), true),
  divtooCardimInd: memberOf<CardImage>(CardImage, 'none', 'DIVTOO-cardimInd'),
  divtooCycleTransferInd: flag('DIVTOO-cycleTransferInd'),
  doesClientAllowAccountVantel: flag(),
  enableAddAuthBuyer: flag(),
  enableClientCardActivation: flag(),
  enableMyAlerts: flag(),
  enableMyAlertsHistory: flag(),
  enablePaperlessStatements: flag(),
  enablePaperStatementFee: flag(),
  enablePrizeLogicRewardsCatalog: flag(),
  enablePrizeLogicToLumoRewardsCatalog: flag(),
  enableReplaceCard: flag(),
  enableRewardsAutoFulfillCertificates: flag(),
  enableRewardsBoostBonus: flag(),
  enableRewardsCertPresentment: flag(),
  estimatedReplacementCardDeliveryDate: orElse(text(), '7-10'),
  estimatedReplacementCardDeliveryDateForVIP1: orElse(text(), '2-3'),
  isAuthBuyerAllowed: flag(),
  isAutoPayEnabled: flag(),
  isBrandUnificationEnabled: flag(),
  isCardTypeCoBrand: flag(),
  isCardTypePrivateLabel: flag(),
  isCardUPLCC: flag(),
  isCreditLimitUpdateAllowed: flag(),
  isHardshipAlertEligible: flag(),
  isRewardsEnabled: flag(),
  isTerminatedClient: flag(),
  maxPayDaysOut: orElse(integer(), 30),
  paymentCutOffHour: orElse(integer(), 17),
  paymentCutOffHourCollections: orElse(integer(), 23),
  paymentCutOffMinutes: orElse(integer(), 0),
  paymentCutOffMinutesCollections: orElse(integer(), 59),
  paymentTimeZone: orElse(text(), 'America/New_York'),
  /** The brand's main colour. */
  primary: orElse(color(), '#1C8195'),
  rewardsInfoRewardProgramType: membersOf(RewardsProgramType, 'none'),
  secMsgBodyCharLimit: orElse(integer(), 1000),
  secMsgPurgeDurationDays: orElse(integer(), 120),
  showFeaturedRewardsOffers: flag(),
  showPromoPlans: flag(),
  showRewardsActivityTable: flag(),
  showRewardsCardDetails: flag(),
  smcAttachmentsMaxFiles: orElse(integer(), 5),
  smcAttachmentsNameLength: orElse(integer(), 255),
  userActivityAuthRefine: orElse(text(), 'useractivity/authenticate/refine'),
  enableCardImagePersonalization: flag(),
});
export type ClientCapabilities = RecordOf<typeof ClientCapabilities>;
