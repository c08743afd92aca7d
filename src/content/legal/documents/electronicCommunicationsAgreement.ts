/** Whoever shows it fills in the bank. */
export const electronicCommunicationsAgreement = `
<p><b>E-Sign and Electronic Communications Agreement</b></p>
<p>Last updated: 6/28/2023</p>
<p>With your consent, {{bankName}} gives you agreements, notices and other communications about your account electronically instead of on paper. Please read this agreement and keep a copy.</p>
<p><b>What you agree to.</b> We may give you terms, disclosures, notices, alerts and answers to your requests in the app, on our website, by email or by text message. They count as if you had received them in writing. Some communications may still come by mail when the law or good reason calls for it.</p>
<p><b>What you need.</b> You need a device with internet access, the current version of this app or a supported browser, a program that opens PDF files, an email address, and a way to print or save what you want to keep. For text messages you need a mobile phone that receives them.</p>
<p><b>Your contact information.</b> Please keep your email address and phone numbers up to date in your profile. You remain responsible for reading what we send, even if it does not reach you.</p>
<p><b>Text messages.</b> Message and data rates may apply. Text HELP for assistance and STOP to opt out.</p>
<p><b>Paper copies.</b> You may ask for a paper copy of a communication, free of charge, by calling Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>
<p><b>Changing your mind.</b> You may withdraw your consent at any time by calling Customer Care. Services that need electronic communications may then end.</p>
`;
