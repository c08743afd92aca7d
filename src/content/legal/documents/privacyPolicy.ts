import { issuer } from '../../issuer';

const { name, bankName, customerCarePhone, tddTtyPhone } = issuer;

export const privacyPolicy = `
<p><b>Online Privacy Policy</b></p>
<p>This policy explains how ${name} and the companies of its family, including ${bankName}, handle personal information that we collect through our apps and websites. If you have an account with us, your bank’s financial privacy notice also applies, and it prevails for information about your account.</p>

<p><b>What we collect</b></p>
<ul>
<li><b>What you give us:</b> your name, address, email address, phone numbers, date of birth, income and identification numbers; your bank account for payments; messages and documents that you send us.</li>
<li><b>What your account creates:</b> purchases, payments, balances, rewards and the services that you use.</li>
<li><b>What your device tells us:</b> its type, operating system, settings and internet address, the pages that you open, and signs that help us tell you from someone who pretends to be you.</li>
<li><b>What others tell us:</b> credit reporting agencies, retailers whose cards we issue, and services that check identities and prevent fraud.</li>
</ul>

<p><b>How we use it</b></p>
<p>We use personal information to open and service accounts, to make payments, to answer you, to protect you and us against fraud, to meet our legal duties, to understand how our services are used and to improve them, and, where the law and your choices allow it, to tell you about offers.</p>

<p><b>With whom we share it</b></p>
<ul>
<li>companies that work for us, such as those that print statements, deliver messages or run our systems, and only for that work;</li>
<li>the retailer or partner whose name is on your card, to run the card program and its rewards;</li>
<li>credit reporting agencies, authorities and courts, where the law requires or permits it;</li>
<li>a company that takes over your account or our business.</li>
</ul>

<p><b>Cookies and similar technologies</b></p>
<p>Some of them are necessary, for example to keep you logged in. Others measure how our services are used or help us choose offers. You can change your choice in the app at any time. Your device may also let you limit tracking.</p>

<p><b>How we protect it</b></p>
<p>We use technical, physical and organizational safeguards, such as encryption and limited access. No method is perfectly safe, so please protect your device and password, too. We keep personal information as long as we need it for the purposes above or as the law requires.</p>

<p><b>Children</b></p>
<p>Our services are not meant for children under 13, and we do not knowingly collect information from them online.</p>

<p><b>Residents of California and of other states with privacy laws</b></p>
<p>Depending on where you live, you may have the right to know what personal information we have about you, to get a copy of it, to have it corrected or deleted, to limit the use of sensitive information, and to say no to its sale or to its sharing for advertising across websites. We do not treat you worse because you use these rights.</p>
<p>Information that we collect to provide financial products is covered by federal law, and many of these state rights do not apply to it.</p>
<p>To make a request, call ${customerCarePhone} (TDD/TTY: ${tddTtyPhone}). We ask for information that lets us make sure that it is you. You may name someone who makes the request for you. If we refuse a request, we tell you why and how to appeal.</p>

<p><b>Changes to this policy</b></p>
<p>We may change this policy. The current version is always in the app. We let you know about important changes before they take effect.</p>
`;
