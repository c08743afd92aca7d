/** The bank behind all brands, as built-in texts name it until the content service has answered. */
export const issuer = {
  appName: 'Tessel Financial',
  bankName: 'Tessel Bank',
  cardName: 'Tessel Cashback Credit Card',
  customerCarePhone: '1-800-555-0142',
  tddTtyPhone: '1-800-555-0143',
};
