import { contentStore } from '@/content/contentStore';
import { fetchPage } from '@/content/fetching/fetchPage';
import type { SubCapabilityId } from '@/content/SubCapabilityId';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { AccountVantelType } from '@/core/models/ClientCapabilities';
import { api } from '@/core/network/api';
import { flag, membersOf, type RecordOf, record, text } from '@/core/records/record';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

/** Whether payment protection may be offered to somebody who is not signed in. */
export const AccountVantelEligibility = record('AccountVantelEligibility', {
  accountVantelEligible: flag(),
  privateSiteName: text(),
  accountVantelType: membersOf({ ...AccountVantelType, unknown: '' }, 'unknown'),
});
export type AccountVantelEligibility = RecordOf<typeof AccountVantelEligibility>;

/** The kind that may be offered. Where the bank leaves that open, it is the brand's; "none" is an answer, too. */
export function offeredType({ accountVantelEligible, accountVantelType }: AccountVantelEligibility): AccountVantelType {
  if (!accountVantelEligible) return 'none';
  const [type = 'unknown'] = accountVantelType;
  return type === 'unknown' ? (LocalStorageService.readClientCapabilities().accountVantelType[0] ?? 'none') : type;
}

/** Before sign-in the app has no texts of the brand yet. Without a network the built-in ones do. */
export const loadOfferTexts = (privateSiteName: string) =>
  Promise.all([loadPage('accountVantel', privateSiteName), loadPage('accountVantelTypes')]);

async function loadPage(page: SubCapabilityId, client?: string) {
  await fetchPage(page, client);
  contentStore.reloadPage(page);
}

const EnrollResponse = record('AccountVantelPreloginEnrollResponse', { accountVantelPendingAction: text() });

/** What somebody has just finished when payment protection is offered. */
export type EnrollReason = 'register' | 'activate';

/** Gives whether the bank enrolls the account that `aluToken` stands for. */
export async function enrollBeforeSignIn(reason: EnrollReason, aluToken: string) {
  const answer = await api.post('/account/account-vantel/enroll', { reason }, EnrollResponse, {
    headers: async () => ({
      'ALU-Token': aluToken,
      clientname: CurrentBrand.publicSiteName,
      channel: 'MOBILE',
      'Content-Type': 'application/json',
    }),
  });
  return answer.map(({ accountVantelPendingAction }) => accountVantelPendingAction.toLowerCase() === 'e');
}
