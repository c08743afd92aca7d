import type { Cardholder } from './cardholders';

/** Why the bank refuses what a cardholder's app has sent: nobody can pay half a cent or with an account of others. */
export function findFault(body: unknown, cardholder: Cardholder): string | undefined {
  if (typeof body !== 'object' || body === null) return undefined;
  for (const [key, value] of Object.entries(body)) {
    if (/^-?\d+\.\d{3,}$/.test(String(value))) return `"${key}" has fractions of a cent: ${value}`;
    if (key === 'accountId' && value !== null && !holds(cardholder, value)) {
      return `${cardholder.userName} has no account ${value}`;
    }
    const fault = findFault(value, cardholder);
    if (fault) return fault;
  }
  return undefined;
}

/** Whatever the bank keeps for somebody is theirs: bank accounts and cards, too. Ids are texts there, amounts are not. */
const holds = (owned: unknown, id: unknown): boolean =>
  typeof owned === 'object' && owned !== null
    ? Object.values(owned).some(value => holds(value, id))
    : owned === String(id);
