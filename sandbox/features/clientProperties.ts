import { type Brand, brands, findBrand, isCoBrand } from '../brands';
import { rewardPropertiesOf } from '../rewardPrograms';
import type { SandboxCopy } from '../SandboxCopy';

/** What the bank switches on for each brand, and the few values that count for the app as a whole. */
export function addClientProperties(bank: SandboxCopy) {
  bank.http.get('/api/ngac/cm/v1/properties', c =>
    c.json(brands.map(({ id, isInApp }) => ({ id, isMobileAppEnabled: String(isInApp) }))),
  );

  bank.http.get('/api/ngac/cm/v1/clients/:client/properties', c => {
    const brand = findBrand(c.req.param('client'));
    const properties =
      c.req.param('client') === 'generic' ? genericProperties : brand && propertiesOf(brand, new URL(c.req.url).origin);
    if (!properties) return c.json({ meta: { code: '404', message: 'Unknown client' } }, 404);
    const wanted = c.req.query('filter')?.split(',');
    return c.json(Object.fromEntries(Object.entries(properties).filter(([name]) => !wanted || wanted.includes(name))));
  });
}

const genericProperties = {
  enableRewardsBoostBonus: true,
  tesselMobileIOSVersion: '1.0.0',
  tesselMobileAndroidVersion: '1.0.0',
  tesselMobileIOSAppStoreUrl: 'https://apps.apple.com/app/tessel-mobile/id0000000000',
  tesselMobileAndroidPlayStoreUrl: 'https://play.google.com/store/apps/details?id=com.tessel.mobile',
  tesselMobileMedalliaFormIdiOS: '12581',
  tesselMobileMedalliaFormIdAndroid: '12579',
};

const propertiesOf = ({ id, name, cards, color }: Brand, origin: string) => ({
  ...rewardPropertiesOf(id, origin),
  accountVantelType: ['PRO'],
  cardType: 'PLCC',
  clientCardName: cards[0],
  clientDivision: '101',
  clientName: name,
  derivedCardLockUnlockEnabled: true,
  'DIVTOO-cardimInd': isCoBrand(id) ? 'I' : 'N',
  'DIVTOO-cycleTransferInd': true,
  doesClientAllowAccountVantel: true,
  enableAddAuthBuyer: true,
  enableCardImagePersonalization: isCoBrand(id),
  enableClientCardActivation: true,
  enableMyAlerts: true,
  enableMyAlertsHistory: true,
  enablePaperlessStatements: true,
  enablePaperStatementFee: id === 'harborhome',
  enableReplaceCard: true,
  isAuthBuyerAllowed: true,
  isAutoPayEnabled: true,
  isCardTypeCoBrand: isCoBrand(id),
  isCardTypePrivateLabel: !isCoBrand(id),
  isCreditLimitUpdateAllowed: true,
  isRewardsEnabled: true,
  primary: color,
  showPromoPlans: true,
  showRewardsActivityTable: true,
  showRewardsCardDetails: true,
});
