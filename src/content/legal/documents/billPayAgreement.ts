/** Whoever shows it fills in the bank and the card. */
export const billPayAgreement = `
<p><b>E-Sign and Electronic Communications Agreement</b></p>
<p>Before you can pay your {{CreditCardName}} bill online, we need your consent to give you the Bill Pay Agreement and related notices electronically instead of on paper.</p>
<p><b>What you agree to.</b> {{BankName}} may give you this agreement, payment confirmations, notices about your payments and changes to these terms in the app, on our website or by email. They count as if you had received them in writing.</p>
<p><b>What you need.</b> You need a device with internet access, a supported browser or the current version of this app, an email address, and a way to print or save what you want to keep.</p>
<p><b>Paper copies.</b> You can print or save this agreement now. You can also call Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}) and ask for a paper copy free of charge.</p>
<p><b>Changing your mind.</b> You may withdraw your consent at any time by calling Customer Care. You can then no longer pay your bill online, but you can still pay by phone or by mail. Payments already scheduled are made unless you delete them.</p>
<p><b>Your contact information.</b> Please keep your email address up to date in your profile.</p>

<p><b>Bill Pay Agreement</b></p>
<p><b>1. Your authorization.</b> When you schedule a payment, you authorize {{BankName}} to debit the bank account that you chose, once, for the amount and on the date that you chose, and to apply the payment to your {{CreditCardName}} account. The debit may be made through the Automated Clearing House network or in another electronic form.</p>
<p><b>2. Your bank account.</b> It must be a checking account with a bank in the United States, in your name or with your right to make debits from it. You are responsible for correct routing and account numbers and for enough money in the account.</p>
<p><b>3. When payments count.</b> A payment submitted by {{dueTime}} on a day counts for that day. Later payments count for the next day. Your available credit may take longer to change.</p>
<p><b>4. Changing or deleting a payment.</b> You can change or delete a scheduled payment in the app until the cut-off time on its payment date.</p>
<p><b>5. Returned payments.</b> If your bank returns a payment, your account is treated as if the payment had not been made. We may charge a returned payment fee as described in your credit card agreement, may try the debit again where the rules of the network allow it, and may remove the bank account from your payment sources.</p>
<p><b>6. Errors and unauthorized payments.</b> Tell us at once if you see a payment that you did not authorize or that has the wrong amount. Call Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>
<p><b>7. Ending the service.</b> You may stop using online payments at any time. We may end or suspend them if payments are returned, if we suspect fraud or if your account is closed.</p>
`;
