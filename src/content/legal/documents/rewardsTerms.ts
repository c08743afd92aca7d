import { issuer } from '../../issuer';

const { name, bankName, cardName, customerCarePhone, tddTtyPhone } = issuer;

export const rewardsTerms = `
<p><b>${cardName} Rewards Terms and Conditions</b></p>
<p>These terms describe the rewards program (the “Program”) of the ${cardName}, issued by ${bankName} and serviced by ${name} (“we,” “us” or “our”). They are part of the benefits of your account and do not change your credit card agreement.</p>

<p><b>1. Taking part</b></p>
<p>Your account is enrolled automatically and free of charge. Purchases of authorized buyers earn rewards for your account. Only the primary cardholder can redeem them.</p>

<p><b>2. Earning rewards</b></p>
<p>You earn rewards for net purchases, which are purchases minus returns and credits. The rates for your account, and any categories or limits, are shown in the app under “Rewards.” Rewards are rounded to the nearest cent.</p>
<p>These do not earn rewards: balance transfers, cash advances, checks that access your account, fees, interest, payment protection charges, gambling, money orders and other ways of turning credit into cash, and unauthorized purchases.</p>

<p><b>3. When rewards appear</b></p>
<p>Rewards usually appear 24 to 48 hours after the purchase is posted. You can redeem them then, as long as your account is in good standing. When you return a purchase, we take back its rewards. This can make your rewards balance negative; later rewards then make up for it first.</p>

<p><b>4. Redeeming rewards</b></p>
<p>Your program decides how you can use rewards: as a statement credit, as a direct deposit to a bank account in the United States, for items of a partner’s catalog or as certificates for a store. The smallest amount for each kind is shown before you confirm. A redemption is final.</p>
<ul>
<li>A statement credit reduces your balance. It is not a payment, and your minimum payment is still due.</li>
<li>A direct deposit takes up to seven business days. We are not responsible for a deposit to a wrong account if you gave us its number.</li>
<li>Items from a catalog are supplied by the partner, whose terms apply to delivery, returns and warranty.</li>
<li>A certificate comes by itself as soon as you have earned enough. You can use it until the date that it shows.</li>
</ul>

<p><b>5. Expiration and loss of rewards</b></p>
<p>Apart from certificates, rewards do not expire while your account is open and in use. If you have no purchase, payment or redemption for 24 months in a row, we may remove your rewards after we have told you. You lose rewards that you have not redeemed when your account is closed, unless the law says otherwise.</p>
<p>You cannot redeem rewards while your account is past due, over its limit for more than one billing cycle, or blocked because of suspected fraud or misuse of the Program.</p>

<p><b>6. What rewards are not</b></p>
<p>Rewards are not your property, have no value until you redeem them, and cannot be sold or transferred, in a divorce or by inheritance either, except where the law requires it.</p>

<p><b>7. Taxes</b></p>
<p>Any taxes on rewards are your responsibility. Please ask a tax adviser if you have questions.</p>

<p><b>8. Changes and end of the Program</b></p>
<p>We may change the Program or end it. We tell you before a change that lowers the rate at which you earn or the value of what you have earned. If we end the Program, you have at least 60 days to redeem your rewards.</p>

<p><b>9. Questions</b></p>
<p>Call Customer Care at ${customerCarePhone} (TDD/TTY: ${tddTtyPhone}). If you think that rewards are missing, please tell us within 60 days after they should have appeared.</p>
`;
