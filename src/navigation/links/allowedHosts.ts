/**
 * The web sites to which links may lead, without "www.". Nothing else opens, whatever a text from a server says, so a
 * new partner's site has to be added here.
 */
export const allowedHosts = [
  // The company and the bank that issues the cards, with their test sites.
  'tesselfinancial.example',
  'uat.tesselfinancial.example',
  'sit.tesselfinancial.example',
  'dravocapital.example',
  'c.dravocapital.example',
  'd.dravocapital.example',

  // The stores whose cards we service.
  'harborhome.example',
  'lakesideoutfitters.example',
  'summitsports.example',

  // Card design and the rewards catalogue.
  'carddesign.example',
  'rewardscatalog.example',

  // App stores.
  'apps.apple.com',
  'play.google.com',

  // Consumer protection, to which the legal texts point.
  'annualcreditreport.com',
  'consumerfinance.gov',
  'federalreserve.gov',
  'ftc.gov',
  'identitytheft.gov',
  'usa.gov',
];
