import type { FaqItem, FaqTopic } from '../documents/FaqItem';

/** A topic with its questions, each with its answer in HTML. */
const topic = (questionTitle: string, answers: Record<string, string>, topicId = ''): FaqTopic => ({
  questionTitle,
  topicId,
  contentTitle: '',
  questionList: Object.entries(answers).map(([contentTitle, contentBody]) => ({ contentTitle, contentBody })),
});

const callUs = 'call Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}})';
const sendMessage = '<a href="/SmcCompose.html">send us a message</a>';

/** What the app answers as long as the bank has not written answers of its own. Every link has to lead somewhere. */
export const builtInFaqs: FaqItem = {
  subCapabilityId: 'helpFaqs',
  faqsContent: {
    questionTitle: 'Top FAQs',
    questionList: [
      {
        contentTitle: 'What’s the latest I can make a payment online without getting charged a late fee?',
        contentHeader: 'Payments',
        contentBody:
          '<p>Pay at least your minimum payment by {{dueTime}} on your due date. Then there is no late fee.</p><p>You’ll find more answers in <a href="/FAQs.html">this topic</a> {{contentHeader}}.</p>',
      },
    ],
  },
  title: 'Topics',
  topicsContent: [
    topic('Account', {
      'How do I change my name, address, phone number or email address?':
        '<p>Open <a href="/EditYourProfile.html">your profile</a> and select what has changed. For a new name, we may ask you for a document that shows it.</p>',
      'How do I change my username or password?':
        '<p>You can change both in <a href="/settings/edit-username-and-password">Username & password</a>.</p><p>Forgot one of them? The sign-in page helps you get back in.</p>',
      'Can I get a higher credit limit?':
        '<p>You can ask for one: <a href="/CreditLimitIncrease.html">request a credit limit increase</a>. Asking doesn’t affect your credit score.</p>',
      'How do I see my other cards?':
        '<p>The app shows one card at a time. <a href="/BrandSelectionScreen.html">Choose another card</a>, then log in to its account. To keep your accounts safe, we log you out of this one first.</p>',
      'How do I close my account?': `<p>We’re sorry to see you go. Please ${callUs}, and we’ll take care of it with you.</p>`,
    }),
    topic('Payments', {
      'How do I make a payment?':
        '<p>Select <a href="/PaymentAmountOptions.html">Payments</a>. Choose an amount, a bank account and a date, and authorize the payment.</p>',
      'When is my payment due?':
        '<p>Your minimum payment and its due date are on the <a href="/Dashboard.html">home page</a>. Pay by {{dueTime}} on that day to be on time.</p>',
      'How much should I pay?':
        '<p>Pay at least the minimum payment to avoid a late fee. If you pay your whole statement balance by the due date every month, you usually pay no interest on purchases.</p>',
      'How do I add or change a bank account?':
        '<p>Go to your <a href="/PaymentInfo.html">payment info</a>. To add a bank account, you need its routing number and account number. Both are on your checks.</p><p>You can keep up to three. One with a scheduled payment can be changed after that payment.</p>',
      'Can I schedule a payment for later?':
        '<p>Yes. Choose another date when you make the payment. We’ll withdraw the money on that day.</p>',
      'Can I change or cancel a payment?':
        '<p>Yes, until {{dueTime}} on its payment date. Select the payment in your <a href="/PaymentActivity.html">payment activity</a>.</p>',
      'When does a payment show in my balance?':
        '<p>Usually within 2 business days after the payment date. Your available credit may take a little longer.</p>',
      'Where can I see my past payments?':
        '<p>Your <a href="/PaymentActivity.html">payment activity</a> has all payments of the past 12 months, and those that are still to come.</p>',
      'Can I change my due date?':
        '<p>With many cards you can, once every 12 months. If yours is one of them, you’ll find the change in your <a href="/PaymentInfo.html">payment info</a>.</p>',
      'What happens if I pay late?': `<p>We may charge a late fee, and you pay interest for longer. Please <a href="/PaymentAmountOptions.html">make a payment</a> as soon as you can.</p><p>Is money tight right now? Please ${callUs}. We’d like to find a way with you.</p>`,
      'Why was my payment returned?':
        '<p>Your bank couldn’t make it. Most often there wasn’t enough money in the bank account, or its number has a typo. Please check the number in your <a href="/PaymentInfo.html">payment info</a> and pay again.</p>',
      'Can I pay by phone or mail?': `<p>Yes. By phone, ${callUs}. For a check, use the payment address on your <a href="/Statements.html">statement</a>, and allow time for the mail.</p>`,
    }),
    topic('Activate Card', {
      'How do I activate my new card?':
        '<p>Have your card at hand and <a href="/NewCardActivationScreenAS.html">activate it here</a>. It takes a minute.</p>',
      'Can I activate a card without logging in?': '<p>Yes. Select “Activate your card” on the sign-in page.</p>',
      'How do my authorized buyers’ cards get activated?':
        '<p>After <a href="/NewCardActivationScreenAS.html">your own card</a>, we show you the cards of your authorized buyers that are still waiting. Enter the last four digits of each, and it’s ready.</p>',
    }),
    topic('Alerts', {
      'How do I get alerts about my account?':
        '<p>Open <a href="/settings/alerts">Alerts</a> and choose what you’d like to hear about, and how we should tell you. We can only use an email address or phone number that you have confirmed.</p>',
    }),
    topic('Apple Pay', {
      'Can I use my card with Apple Pay?':
        '<p>If your card works with digital wallets, add it in the Wallet app on your iPhone. <a href="/MobileDigitalWalletPage.html">Learn more about digital wallets</a>.</p>',
    }),
    topic('APR & Fees', {
      'What is my APR?':
        '<p>The APR is the yearly interest rate of your card. Your latest <a href="/TransactionNStatement.html">statement</a> shows the rate for each part of your balance.</p>',
      'Which fees does my card have?':
        '<p>All of them are in your Credit Card Agreement. You’ll find it in <a href="/PolicyNTerms.html">Privacy Policies & Terms</a>.</p>',
    }),
    topic('Authorized Buyers', {
      'How do I add an authorized buyer?':
        '<p>Go to <a href="/AuthBuyers.html">Authorized buyers</a>. You can add up to four people, and each gets a card of their own.</p>',
      'Who pays for what an authorized buyer buys?': `<p>You do: their purchases are part of your balance. To remove somebody from your account, ${sendMessage} or ${callUs}.</p>`,
    }),
    topic(
      'Automatic Payments',
      {
        'What is autopay?':
          '<p>With autopay we withdraw your payment from your bank account every month, on your due date. You’ll never miss one.</p>',
        'How do I set up autopay?':
          '<p><a href="/auto-pay-source">Set it up here</a>: choose an amount and a bank account, and agree to the terms.</p>',
        'Which amounts can I choose?':
          '<p>Your minimum payment, your statement balance, or another amount. If the other amount is less than the minimum payment, we raise it; if it’s more than you owe, we lower it.</p><p>Do you have promotional plans? Then please don’t choose the statement balance: it would pay them off at once.</p>',
        'Can I make extra payments?':
          '<p>Yes, whenever you like. Select <a href="/PaymentAmountOptions.html">Payments</a>. Depending on the timing, your next autopay may be lower by what you pay.</p>',
        'How do I change my autopay?':
          '<p>Open <a href="/manage-automatic-payment">your autopay</a> to choose another amount or bank account.</p>',
        'How do I cancel autopay?':
          '<p>Open <a href="/manage-automatic-payment">your autopay</a> and select “Cancel autopay.” If you do that on your due date, this month’s payment may still be withdrawn.</p>',
        'Why can’t I set up autopay right now?':
          '<p>Between your due date and your next billing cycle, we’re busy with your statement. Please try again when the new cycle has started. If your account is new, wait for your first statement.</p>',
      },
      'automaticPaymentsFaqs',
    ),
    topic('Biometrics', {
      'What is Biometric Authentication?':
        '<p>It lets you log in with your face or fingerprint instead of your username and password.</p>',
      'How do I turn it on or off?':
        '<p>Use the switch in <a href="/Settings.html">Biometric Authentication</a>. Your phone has to know your face or fingerprint first.</p>',
      'Is it safe?': '<p>Yes. Your face and fingerprint stay on your phone. We never get to see them.</p>',
    }),
    topic('Fraud', {
      'There’s a purchase that I don’t recognize. What now?': `<p>Select it in your <a href="/Transactions.html">transactions</a> to see more. Some stores use another name there.</p><p>If it isn’t yours, <a href="/settings/lock-and-unlock-cards">lock your card</a> and ${callUs} right away.</p>`,
      'What should I do if my card is lost or stolen?':
        '<p><a href="/replace-card.html">Replace it</a>: we cancel the lost card at once and send you a new one.</p><p>Do you think it will turn up? Then <a href="/settings/lock-and-unlock-cards">lock it</a> for now.</p>',
    }),
    topic('Paperless', {
      'What does paperless mean?':
        '<p>Your statements come to the app instead of your mailbox. We email you when a new one is ready.</p>',
      'How do I go paperless?':
        '<p>Go to <a href="/PaperlessEnrollmentPage.html">Paperless</a>, read the agreement and enroll. Please make sure that the email address in <a href="/EditYourProfile.html">your profile</a> is right.</p>',
      'Will I still get mail from you?':
        '<p>You may get one more paper statement before paperless begins. Later, only what has to come on paper does.</p>',
      'Can I go back to paper statements?':
        '<p>Yes, at any time, in <a href="/PaperlessEnrollmentPage.html">Paperless</a>. The change may take one billing cycle.</p>',
    }),
    topic('Privacy & Security', {
      'How do you protect my account?':
        '<p>Everything between the app and us is encrypted, and the app never stores your password. Before something important changes, we may ask you to confirm that it’s you.</p>',
      'What can I do to keep it safe?':
        '<p>Use a password that you use nowhere else, and lock your phone. Never share a one-time code with anyone. We’ll never ask for your password, not even on the phone.</p>',
      'Why was I logged out?':
        '<p>When nobody has touched the app for 15 minutes, we log you out, in case you’ve left your phone somewhere. Just log in again.</p>',
      'Which information do you share?':
        '<p>Our policies say what we share, why, and how you can limit it. Read them in <a href="/PolicyNTerms.html">Privacy Policies & Terms</a>.</p>',
    }),
    topic('Rewards', {
      'How do I earn rewards?':
        '<p>Use your {{cardName}} for purchases. <a href="/RewardsPage.html">Rewards</a> shows what you have and what you get for your purchases.</p>',
      'How do I redeem my rewards?':
        '<p>Go to <a href="/RewardRedeemPageMain.html">Rewards</a> and choose what you’d like for them. We’ll show you all the ways that your card has.</p>',
      'When do I get my rewards?':
        '<p>Usually 24 to 48 hours after your purchase is posted. When you return a purchase, its rewards go back, too.</p>',
      'Where can I see what I have earned?':
        '<p>Your <a href="/RecentRewardActivityMain.html">recent reward activity</a> lists what you’ve earned and redeemed.</p>',
      'Does a statement credit count as a payment?':
        '<p>No. It lowers your balance, but your minimum payment is still due.</p>',
      'Where are the terms of the rewards program?':
        '<p>Here they are: <a href="/PolicyDetailPage.html">Rewards Terms and Conditions</a>.</p>',
    }),
    topic('Transactions & Statements', {
      'Where are my statements?':
        '<p>Under <a href="/TransactionNStatement.html">Statements</a>, the latest first. Select one to read or download it.</p>',
      'How do I find a purchase?':
        '<p>Open your <a href="/Transactions.html">transactions</a>. You can search for the store, or filter by date and amount.</p>',
      'What does “pending” mean?':
        '<p>The store has told us about the purchase, but hasn’t completed it yet. The amount can still change. After a few days it’s posted.</p>',
      'When will I see my refund?':
        '<p>A few days after the store has sent it. Please make your payments as usual until then.</p>',
      'What if a charge is wrong?': `<p>Ask the store first: that’s often the quickest way. If it doesn’t help, ${sendMessage} or ${callUs}, at the latest 60 days after the statement with the charge.</p>`,
      'Can I get statements in large print or braille?': `<p>Yes, free of charge. We can also read them to you by phone. Please ${callUs}.</p>`,
    }),
    topic('Replace Card', {
      'How do I replace my card?':
        '<p>Go to <a href="/replace-card.html">Replace card</a> and tell us what has happened to the old one. We’ll send the new card to the address in <a href="/EditYourProfile.html">your profile</a>.</p>',
      'How long does it take?':
        '<p>About {{estimate_delivery}} business days. You can follow your new card’s way in <a href="/replace-card.html">Replace card</a>.</p>',
      'Will my card number change?':
        '<p>If the card was lost or stolen or never arrived, yes. If it’s damaged, your number stays the same, and you can use the old card until you activate the new one.</p>',
      'What about bills that are paid with my card?':
        '<p>If you get a new card number, please give it to everyone who charges your card regularly, such as streaming services.</p>',
      'My new card hasn’t arrived. What now?':
        '<p>If you’ve waited for more than {{estimate_delivery}} business days, <a href="/replace-card.html">let us know</a>. We’ll cancel that card and send another.</p>',
    }),
  ],
};
