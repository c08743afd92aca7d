/** Whoever shows it fills in the day, the bank, the end of the bank account's number and the card. */
export const automaticPaymentAgreement = `
<p>Today, {{date}}, I authorize {{bankName}} to make automatic ACH or electronic debits in the amount that I selected from the bank account in my name ending in {{endingIn}}, on my {{cardName}} account’s payment due date each month.</p>
<p>I confirm that these debits comply with applicable law. This authorization stays in force until I cancel automatic payments by logging in to my account at least 48 hours before my payment due date.</p>
<p><b>If a payment is returned unpaid, {{bankName}} may cancel automatic payments for this account and for my other accounts that use the same bank account.</b></p>
<p><b>Print and save a copy of this agreement for your records.</b></p>
`;
