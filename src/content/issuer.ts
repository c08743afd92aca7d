/** The company behind all brands, as built-in texts name it until the content service has answered. */
export const issuer = {
  name: 'Tessel Financial',
  bankName: 'Dravo Capital Bank',
  cardName: 'Tessel Cashback Credit Card',
  customerCarePhone: '1-800-555-5555',
  tddTtyPhone: '1-800-555-5556',
};
