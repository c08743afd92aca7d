/**
 * Whoever shows it fills in the bank and the card. The legal texts and the page of automatic payment have different
 * names for the day and the end of the bank account's number.
 */
export const automaticPaymentAgreement = ({ day, endingIn }: { day: string; endingIn: string }) => `
<p>Today, ${day}, I authorize {{bankName}} to initiate automatic ACH or electronic debits in the selected amount from a bank account in my name ending in ${endingIn} on my {{cardName}} account's payment due date each month.</p>
<p>I confirm that these debits comply with applicable law. This authorization stays in force until I cancel automatic payments by logging in to my {{cardName}} account at least 48 hours before my payment due date.</p>
<p><b>If any payment is returned unpaid, {{bankName}} may cancel automatic payments for this account and for my other accounts that use the same bank account. {{bankName}} will let me know if that happens.</b></p>
<p><b>Print and save a copy of this agreement for your records.</b></p>
`;
