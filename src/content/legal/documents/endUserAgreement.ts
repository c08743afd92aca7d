import { issuer } from '../../issuer';

const { name, bankName, customerCarePhone, tddTtyPhone } = issuer;

export const endUserAgreement = `
<p><b>${name} Mobile App End User License Agreement</b></p>
<p><b>Please read this Agreement with care. Section 18 contains an arbitration clause and a waiver of class actions. They affect how disputes between you and us are settled.</b></p>

<p><b>1. What this Agreement covers</b></p>
<p>This End User License Agreement (the “Agreement”) is between you and ${name}, which services credit card accounts issued by ${bankName} and its affiliated banks (together “we,” “us” or “our”). It covers your use of the ${name} mobile application, its updates and everything you can do with it (the “App”).</p>
<p>By choosing “I agree,” or by installing or using the App, you agree to this Agreement. If you do not agree, do not use the App and remove it from your device. You can still manage your account on our website, by phone and by mail.</p>
<p>Your credit card account has terms of its own: your credit card agreement, our privacy notices and the terms of each service you enroll in, such as automatic payments, rewards or paperless statements. This Agreement does not replace them. If they differ on a matter concerning your account, the terms of your account apply.</p>

<p><b>2. Your license</b></p>
<p>We grant you a personal, limited, non-exclusive, non-transferable and revocable license to install the App on mobile devices that you own or control, and to use it to service your own accounts. We do not sell the App to you, and we keep all rights that this Agreement does not expressly grant.</p>

<p><b>3. What you may not do</b></p>
<p>You agree that you will not, and will not allow anyone else to:</p>
<ul>
<li>copy, change, rent, lend, sell or distribute the App, or make works derived from it;</li>
<li>take the App apart to find its source code, except where the law gives you that right in spite of this limit;</li>
<li>get around, switch off or test the App’s security, or use it on a device whose built-in protection has been removed;</li>
<li>use robots, scripts or other automated means to read or enter data;</li>
<li>use the App for another person’s account without authority, or for anything unlawful, fraudulent or harmful;</li>
<li>remove notices of copyright, trademarks or other rights.</li>
</ul>

<p><b>4. Who may use the App</b></p>
<p>You must be at least 18 years old, or of legal age where you live, and have an account that we service, or be applying to register one. The App is meant for use in the United States and its territories. If you use it elsewhere, you are responsible for following the laws of that place.</p>

<p><b>5. Keeping your account safe</b></p>
<p>You are responsible for your device and for keeping your username, password and one-time codes to yourself. We will never ask you for your password or for a one-time code by phone, email or text message.</p>
<p>If you turn on biometric authentication, anyone whose face or fingerprint is stored on your device may be able to open your account in the App. We do not receive or store your face or fingerprint; your device only tells us whether there was a match.</p>
<p>Call us right away at ${customerCarePhone} (TDD/TTY: ${tddTtyPhone}) if your device or card is lost or stolen, or if you think that someone has used your account without your permission. Your liability for unauthorized use of your card is described in your credit card agreement and limited by law.</p>

<p><b>6. Your device and your carrier</b></p>
<p>The App needs a compatible device, a supported version of its operating system and an internet connection. Your carrier’s rates for data and text messages apply, and you are responsible for them. We may update the App, and an update may be necessary before you can go on using it. Some features may differ between devices, brands and accounts.</p>

<p><b>7. Messages and notifications</b></p>
<p>If you ask for alerts, codes or links by text message, email or push notification, you agree that we send them to the contact information on your account. Alerts may be late or may fail to arrive, and a locked screen may show parts of them. Do not rely on alerts alone: check your account regularly.</p>

<p><b>8. Access to parts of your device</b></p>
<p>The App asks for your permission before it uses your camera, your photos or files, or your device’s biometric sensor. It uses them only for what you have chosen to do, such as scanning your card, attaching a document to a secure message or logging in. You can withdraw a permission at any time in your device’s settings. The feature that needs it will then not work.</p>

<p><b>9. Privacy</b></p>
<p>Our privacy policy and your bank’s financial privacy notice describe what we collect, why, and with whom we share it. You find both in the App under “Privacy Policies &amp; Terms.” Where the law asks for your consent, for example for analytics, you can give, refuse or change it in the App.</p>

<p><b>10. Account information and payments</b></p>
<p>We try to show your account as it is, but balances, transactions, rewards and due dates may not include your latest activity. Your billing statement is the official record of your account.</p>
<p>A payment that you schedule in the App authorizes us to debit the bank account that you chose. Payments submitted after the cut-off time shown in the App count for the next day. Scheduling a payment does not release you from paying at least your minimum payment by the due date if the payment is returned or cannot be made. Make sure that you see a confirmation; without one, the payment may not have been received.</p>

<p><b>11. Links, stores and other companies</b></p>
<p>The App may lead you to websites, apps or services of others, such as retailers, reward partners and digital wallets. They have their own terms and privacy policies. We do not control them and are not responsible for them.</p>
<p>This Agreement is between you and us, not with the store from which you downloaded the App. That store has no duty to maintain or support the App and is not responsible for claims about it. The store may enforce this Agreement against you as a third-party beneficiary, and you must also follow its terms of use.</p>

<p><b>12. Ownership and feedback</b></p>
<p>The App, its design, texts and pictures belong to us or to those who license them to us, and are protected by copyright, trademark and other laws. Some parts of the App are open-source software that is covered by its own licenses. If you send us ideas or comments, we may use them without any duty to you.</p>

<p><b>13. Changes</b></p>
<p>We may change, limit or end the App or any of its features. We may also change this Agreement. When a change is important, we ask you to accept the new version in the App before you go on. You can always find the current version under “Privacy Policies &amp; Terms.”</p>

<p><b>14. How this Agreement ends</b></p>
<p>You may end this Agreement at any time by removing the App from all of your devices. We may suspend or end your use of the App without notice if you break this Agreement, if your account is closed, or if we need to protect you, ourselves or others. The end of this Agreement does not close your credit card account and does not change what you owe. Sections 12 and 15 to 20 continue to apply.</p>

<p><b>15. No warranty</b></p>
<p>THE APP IS PROVIDED “AS IS” AND “AS AVAILABLE.” AS FAR AS THE LAW ALLOWS, WE GIVE NO WARRANTIES OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE, TITLE AND NON-INFRINGEMENT. WE DO NOT PROMISE THAT THE APP WILL ALWAYS BE AVAILABLE, FREE OF ERRORS OR SECURE AGAINST EVERY ATTACK.</p>

<p><b>16. Limits of our liability</b></p>
<p>AS FAR AS THE LAW ALLOWS, WE ARE NOT LIABLE FOR INDIRECT, INCIDENTAL, SPECIAL, CONSEQUENTIAL OR PUNITIVE DAMAGES, OR FOR LOST DATA OR PROFITS, THAT ARISE FROM YOUR USE OF THE APP OR FROM NOT BEING ABLE TO USE IT, EVEN IF WE KNEW THAT THEY WERE POSSIBLE.</p>
<p>Some states do not allow these limits, so they may not apply to you. Nothing in this Agreement limits the rights that federal or state law gives you as a cardholder, such as your rights in billing disputes and in cases of unauthorized use.</p>

<p><b>17. Claims caused by you</b></p>
<p>If another person makes a claim against us because you broke this Agreement or the law while using the App, you agree to cover our reasonable losses and costs, as far as the law allows.</p>

<p><b>18. Arbitration</b></p>
<p><b>Please talk to us first.</b> Most concerns can be settled by calling ${customerCarePhone}. If that does not help, either you or we may choose to have a claim decided by binding arbitration instead of in court.</p>
<p><b>What is covered.</b> This clause covers any claim or dispute between you and us that arises from this Agreement or from the App, whatever the legal theory and whether it arose before or after you accepted this Agreement. If your credit card agreement has an arbitration clause, that clause applies to claims about your account.</p>
<p><b>What is not covered.</b> You or we may bring an individual claim in a small claims court, as long as it stays there. A court, and not the arbitrator, decides whether this clause is valid and whether the waiver of class actions can be enforced.</p>
<p><b>WAIVER OF JURY TRIAL AND CLASS ACTIONS. IF YOU OR WE CHOOSE ARBITRATION, NEITHER OF US HAS THE RIGHT TO A JURY TRIAL OR TO HAVE A COURT DECIDE THE CLAIM. CLAIMS ARE DECIDED ONE BY ONE. NEITHER OF US MAY TAKE PART IN A CLASS ACTION, A REPRESENTATIVE ACTION OR A PRIVATE ATTORNEY GENERAL ACTION, OR JOIN CLAIMS WITH THOSE OF OTHER PEOPLE.</b></p>
<p><b>How it works.</b> The side that wants arbitration writes to the other and names the claim and the result it asks for. The arbitration is run by an independent national arbitration organization under its rules for consumer disputes. If you and we cannot agree on one, a court appoints it. A hearing, if there is one, takes place in the federal judicial district where you live, or by phone or video if you prefer. The arbitrator must be a lawyer with at least ten years of experience or a retired judge, applies the law that a court would apply, and can award whatever a court could award to you alone.</p>
<p><b>Costs.</b> We pay the filing, administrative and arbitrator’s fees that are more than what it would cost you to file the claim in court. Each side pays its own lawyers, unless the law or the arbitrator says otherwise.</p>
<p><b>The decision.</b> The arbitrator’s decision is final, apart from the rights of appeal in the Federal Arbitration Act, 9 U.S.C. § 1 and following, which governs this clause.</p>
<p><b>Your right to say no.</b> You may reject this clause by writing to us within 30 days after you first accept this Agreement. Give your name, address and the last four digits of your account number, and say that you reject the arbitration clause of the App’s license agreement. Rejecting it has no effect on the rest of this Agreement or on your account.</p>
<p><b>If a part of this clause cannot be enforced,</b> the rest still applies. If the waiver of class actions cannot be enforced for a claim, that claim must be decided in court.</p>

<p><b>19. Governing law and export</b></p>
<p>Federal law and, where it applies, the law of the state named in your credit card agreement govern this Agreement. You may not use or export the App where United States law forbids it, and you confirm that you are not on a United States government list of prohibited or restricted parties.</p>

<p><b>20. General terms</b></p>
<p>If a court finds a part of this Agreement invalid, the rest stays in force. If we do not enforce a right at once, we do not give it up. You may not transfer this Agreement to anyone else; we may transfer it together with the servicing of your account. This Agreement is everything that you and we have agreed on about the license to use the App.</p>

<p><b>21. How to reach us</b></p>
<p>Call Customer Care at ${customerCarePhone} (TDD/TTY: ${tddTtyPhone}), or log in and send us a secure message.</p>
`;
