import type { SandboxCopy } from '../SandboxCopy';

const unreadMessages: Record<string, number> = { jane_roe: 1, ana_diaz: 120 };

/** The mail between the bank and its cardholders. */
export function addMessages(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/ui-badge/shared-data',
    bank.signedIn((c, { userName }) => c.json({ unreadMessageCount: unreadMessages[userName] ?? 0 })),
  );
}
