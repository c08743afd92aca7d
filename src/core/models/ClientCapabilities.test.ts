import { ClientCapabilities } from './ClientCapabilities';

it('reads the switches, lists and codes of a brand', () => {
  const capabilities = ClientCapabilities.decode({
    accountVantelType: ['PRO', 'Soft', 'x', 3],
    clientPromoPlanDaysRemaining: '14',
    displayVerticalCardArt: false,
    'DIVTOO-cardimInd': 'I',
    'DIVTOO-cycleTransferInd': true,
    maxPayDaysOut: 14.9,
    primary: '#7A4282',
    rewardsInfoRewardProgramType: ['Catalog toggle', 'Dollars'],
  });

  expect(capabilities).toEqual({
    ...ClientCapabilities.empty,
    accountVantelType: ['pro', 'soft', 'none', 'none'],
    clientPromoPlanDaysRemaining: 14,
    displayVerticalCardArt: false,
    divtooCardimInd: 'image',
    divtooCycleTransferInd: true,
    maxPayDaysOut: 14,
    primary: '#7A4282',
    rewardsInfoRewardProgramType: ['catalogToggle', 'dollars'],
  });
});

it('takes the default for a value that it cannot read, so that a stored document never breaks a start', () => {
  const capabilities = ClientCapabilities.decode({
    primary: '#12',
    paymentCutOffHour: 'five',
    paymentTimeZone: null,
    rewardsInfoRewardProgramType: 'points',
    'DIVTOO-cardimInd': 'logo',
    isRewardsEnabled: 'true',
  });

  expect(capabilities).toEqual(ClientCapabilities.empty);
  expect(capabilities).toMatchObject({
    primary: '#1C8195',
    paymentCutOffHour: 17,
    paymentTimeZone: 'America/New_York',
    displayVerticalCardArt: true,
  });
});
