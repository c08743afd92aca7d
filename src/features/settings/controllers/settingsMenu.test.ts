/*
 * Checks which menu entries are offered as client capabilities and account settings change, by
 * looking for their labels in all groups.
 */
import { offeredOf } from '@/components/lists/LinkList';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { settingsMenu } from './settingsMenu';

/**
 * Builds the menu anew on every call and asks offeredOf() first, because entries that do not apply
 * are still in the list and finding the label alone would prove nothing.
 */
const offers = (label: string) =>
  settingsMenu().some(({ entries }) => offeredOf(entries).some(entry => entry.label === label));

// A terminated client loses card activation and the credit limit increase although the capability
// itself is still set. Card design needs the indicator besides its capability: the 'i' saved here
// is what the menu sees as 'image'.
it.each([
  { label: 'Activate card', client: { enableClientCardActivation: true }, isOffered: true },
  { label: 'Activate card', client: { enableClientCardActivation: true, isTerminatedClient: true }, isOffered: false },
  { label: 'Credit limit increase', client: { isCreditLimitUpdateAllowed: true }, isOffered: true },
  {
    label: 'Credit limit increase',
    client: { isCreditLimitUpdateAllowed: true, isTerminatedClient: true },
    isOffered: false,
  },
  { label: 'Card design', client: { enableCardImagePersonalization: true }, isOffered: false },
  {
    label: 'Card design',
    client: { enableCardImagePersonalization: true, 'DIVTOO-cardimInd': 'i' },
    isOffered: true,
  },
])('offers "$label" to cards of $client: $isOffered', ({ label, client, isOffered }) => {
  LocalStorageService.saveClientProperties(client);
  expect(offers(label)).toBe(isOffered);
});

it('leads those who pay for payment protection to its end, also when it could not be offered to them', () => {
  const show = (accountVantelEnrollmentStatus: string) =>
    controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings: { accountVantelEnrollmentStatus } }));
  show('UNENROLL');
  expect(offers('Account Vantel')).toBe(false);
  // Enrolment alone is enough; the test saves no client property that would allow the offer.
  show('ENROLL');
  expect(offers('Account Vantel')).toBe(true);
});

// The enabling flag is needed in any case, together with either offers to display or at least one
// submitted transfer. The last row has a transfer but no flag, and the entry stays away.
it.each([
  { account: {}, isOffered: false },
  { account: { isBalanceTransferEnabled: true }, isOffered: false },
  { account: { isBalanceTransferEnabled: true, displayBalanceTransferOffers: true }, isOffered: true },
  { account: { isBalanceTransferEnabled: true, submittedBalanceTransferCount: 1 }, isOffered: true },
  { account: { submittedBalanceTransferCount: 1 }, isOffered: false },
])('leads to balance transfers for $account: $isOffered', ({ account: accountSettings, isOffered }) => {
  controllerOf(SharedDataRepository).show(SharedData.decode({ accountSettings }));
  expect(offers('Balance Transfer')).toBe(isOffered);
});
