export const paperlessConsent = `
<p><b>Digital Communications E-Sign Consent</b></p>
<p>With your consent we deliver communications about your account digitally instead of by mail. Please read these terms and keep a copy.</p>
<p><b>What becomes digital.</b> Your billing statements, legal notices, changes in terms, letters and other communications about your {{clientName}} credit card account. Some of them may still come by mail when the law or good reason calls for it.</p>
<p><b>How you receive them.</b> When a statement is ready, we send an email to the address in your profile. The statement itself is in the app and on our website, where you can read, save and print it. Other communications may be part of the email.</p>
<p><b>What you need.</b> A device with internet access, the current version of this app or a supported browser, a program that opens PDF files, a working email address, and storage or a printer for copies.</p>
<p><b>Your email address.</b> Keep it up to date in your profile. If our emails come back as undeliverable, we may return to paper statements.</p>
<p><b>Paper copies.</b> You may ask for a paper copy of a communication by calling Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>
<p><b>Withdrawing your consent.</b> You can return to paper statements at any time, free of charge, in the account settings of the app or by calling Customer Care. The change may take one billing cycle.</p>
<p><b>Your part.</b> You remain responsible for reading your statements and for paying on time, even if an email does not reach you.</p>
<p>By agreeing, you confirm that you can open, read and save digital communications as described here, and that you consent to receive them.</p>
`;
