import hosts from '@/core/environment/hosts.json';

/** The company behind all brands, as built-in texts name it until the content service has answered. */
export const issuer = {
  name: 'Tessel Financial',
  bankName: 'Dravo Capital Bank',
  cardName: 'Tessel Cashback Credit Card',
  customerCarePhone: hosts.phones.customerCare,
  tddTtyPhone: hosts.phones.tddTty,
};
