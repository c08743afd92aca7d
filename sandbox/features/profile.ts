import { easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';

/** Who a cardholder is, and how the bank reaches them. */
export function addProfile(bank: SandboxCopy) {
  bank.http.get(
    '/api/ac/v1/profile',
    bank.signedIn((c, { userName, settings }) =>
      c.json({
        username: userName,
        passwordUpdatedDate: easternDay(-200),
        creditLimitEligibilityIndicator: settings.accountTooNew ? 'N' : 'Y',
        accountVantelPendingAction: 'N',
      }),
    ),
  );
}
