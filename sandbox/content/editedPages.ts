import type { PageContent } from './pageDocument';

const spousesIncome =
  '<p>For Married Wisconsin Residents: If your spouse is also a Wisconsin resident, you may combine your and your spouse’s financial information.</p>';

/** What the bank's editors say better than the words that are built into the app, by the names of the pages. */
export const editedPages: Record<string, PageContent> = {
  common_dialogs_and_errors: {
    texts: {
      'creditcard-already-registered-error':
        '<p>This credit card account number is already registered for online access. Please register another number.</p><p>Need help logging in? Go to the <a href="/ForgotUsernamePage.html">Forgot Username</a> or <a href="/ForgotPasswordPage.html">Forgot Password</a> page.</p>',
    },
  },
  multi_brand_new_user_instruction_screen: { ctas: { 'multi-brand-intro-add-now-cta': 'Add now' } },
  multi_brand_enhanced_card_search_screen: {
    texts: { 'multi-brand-search-items-length': 'Search results found: {{value}}' },
  },
  find_my_account_page: { texts: { 'zip-code-text': 'ZIP Code or Postal Code' } },
  registration_page: { texts: { 'paperless-statement-tile-checkbox': 'Send me paperless statements' } },
  found_you_page: { texts: { 'found-you-title': 'Found you!' } },
  create_new_password_page: {
    texts: {
      'password-creation-note':
        'Note: After resetting your password, you’ll need to turn Biometric Authentication on again in the More tab.',
    },
  },
  brand_specific_common_dialogs_and_errors: {
    texts: {
      'add-payment-confirm-identity-error':
        'You have not confirmed your checking account number. Please fill in “Confirm Account Number” to proceed.',
      'add-payment-account-number-mismatch-error': 'Account Number and Confirm Account Number do not match.',
    },
  },
  transaction_and_statement_main_page: {
    texts: {
      'transactions-summary-card-available-balance-info-text':
        '<p><b>Pending amount</b> doesn’t include payments. <b>Posted amount</b> should reflect any transactions and payments that have been applied to your account.</p>',
    },
  },
  transaction_detail_page: {
    dropdowns: {
      'transaction-category': [
        { name: 'PYMT', value: 'Payment' },
        { name: 'PRCH', value: 'Purchase' },
        { name: 'pendingTransactions', value: 'Pending' },
        { name: 'CREDIT', value: 'Credit' },
        { name: 'TRANSFER', value: 'Balance transfer' },
        { name: 'FEE', value: 'Fee' },
      ],
    },
  },
  billpay_add_payment_source_dialog: {
    texts: {
      'billpay-dialog-add-payment-desc':
        'Enter your routing and account numbers from your bank statement. You can also find them on the bottom of your check.',
    },
  },
  billpay_landing_page: {
    texts: { 'error-option-not-selected-save-on-interest': 'Oops. You have to choose a date first.' },
  },
  billpay_source_and_date_screen: {
    texts: {
      'billpay-validation-error-text':
        'A scheduled or pending payment already exists for your selected date and checking account. You may make a payment for the same date using a different checking account, or change the other payment in Payment activity.',
    },
    // Screen readers would say "Continue to make a payment".
    ctas: { 'billpay-submit-payment-cta': 'Submit payment' },
  },
  payment_due_date_page: {
    texts: {
      'due-date-change-success-dialog-desc': 'Your payments will be due on the {{dueDate}} of the month.',
      'payment-due-date-terms-html-text': `<p>I understand that I am requesting a change of my payment due day. Finance charges will continue to accrue as described in my Credit Card Agreement. The change applies to future payments only and does not modify one-time payments that I have already scheduled.</p><p>&nbsp;</p>
        <p><strong>More information</strong></p><p>It can take up to two statements until your changed payment due day shows in your online account.</p><p>&nbsp;</p>
        <p>One-time payments that you have already scheduled keep their dates. You can edit them in Payment activity.</p><p>&nbsp;</p>
        <p>Changing your payment due day will also change the day for all future automatic payments.</p>`,
    },
  },
  billpay_payment_activity_page: {
    texts: {
      // Those of people without online access are there, too.
      'past-tab-online-payment-text': 'Payment',
      'payment-delete-success-disp-text':
        '<p>One-time payment successfully deleted<br><br>Go to the <a href="/DashboardPage.html">homepage</a> if you’d like to set up another payment.</p>',
    },
  },
  bill_payment_activity_details_page: {
    texts: {
      'request-different-due-date-info':
        '<p>If you’d like to request a different monthly due date, please select <strong>More</strong> to bring up the menu then select <strong>Payment info</strong>.</p>',
    },
  },
  secure_home_page: {
    texts: {
      'manage-auto-pay-payment-date': 'Next payment date',
      'auto-pay-delete-success-dialog-desc': 'You’ve successfully canceled autopay.',
      'paper-statement-fee-paperless-prompt-desc':
        'If you don’t enroll, a $2.99 fee may apply each month a paper statement is mailed to you.',
      'paperless-nag-secure-home-body-desc2':
        '<p>Review the <a href="/EecaTermsDialogAccountSettings.html"><br>E-Sign and Electronic Communications Agreement.</a></p>',
    },
    // Autopay is set up by then.
    ctas: { 'auto-pay-confirm-done-cta': 'Done' },
  },
  automatic_payment_set_payment_preferences: {
    texts: {
      // For screen readers, which otherwise say "current balance".
      'auto-pay-set-payment-preference-my-balance': 'Statement balance',
      'auto-pay-set-payment-preference-my-balance-desc':
        'This will pay your whole statement balance, including promotional plans and balance transfers.',
      'auto-pay-set-payment-preference-my-balance-html-text':
        '<p>Your statement balance payment <strong>could change every month.</strong></p>',
    },
  },
  setup_automatic_payments_main_page: {
    texts: {
      'auto-pay-source-auto-pay-select-agreement-text':
        'By selecting “I understand and agree” and tapping “Submit,” I am authorizing {{bankName}} to make a repeating debit from my account on the date specified.',
    },
  },
  promo_plans: {
    texts: {
      'label-current-promo-plan-text': 'Current Promotional Plans',
      'promo-plan-deferred-plan-desc-text': '12 MONTH DEFERRED INTEREST',
    },
  },
  bt_offer_page: {
    texts: {
      'bt-offer-disclosure': `<p>Transfer a credit card balance to your {{clientName}} {{cardName}} by {{bt_offer_end_date}} and receive a {{promo_apr}}% introductory APR on transferred balances for {{promo_month}} months. After that, the APR will be {{regular_apr}}% on any remaining balance. The balance transfer fee is either {{promo_min_fee_amount}} or {{promo_fee_percent}}% of the transfer amount, whichever is greater.</p>
        <p><b>Important:</b> If you don’t pay your entire balance each billing period after a balance transfer, including the full amount of any balance transfer, we’ll begin charging interest on new purchases on the transaction date. <a href="/balance-transfer-terms.html"><b>Terms and conditions</b></a></p>`,
    },
  },
  balance_transfer_history: {
    texts: {
      'balance-transfer-history-cancel-guideline':
        '<p>To cancel this transaction, please contact {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}) by 11:59 p.m. ET on the day you initiated the transfer.</p>',
    },
  },
  balance_transfer_enter_information: {
    texts: {
      'bt-terms-condition-dialog-headers': 'Terms and Conditions',
      'bt-terms-condition-dialog-terms': `<p><b>Your offer.</b> Until {{bt_offer_end_date}} you can transfer balances from other credit cards to your {{cardName}}: at least {{bt_minimun_transfer}}, and up to your available transfer amount. Balances of cards that {{bankName}} issues cannot be transferred.</p>
        <p><b>APR.</b> It is {{promo_apr}}% on transferred balances for {{promo_months}} months. After that, it is {{regular_apr}}% on any remaining balance.</p>
        <p><b>Fee.</b> For each transfer we charge {{promo_min_fee_amount}} or {{promo_fee_percent}}% of its amount, whichever is greater. The fee is added to your balance.</p>
        <p><b>Interest on purchases.</b> If you don’t pay your entire balance each billing period, including transferred balances, we charge interest on new purchases from the transaction date.</p>
        <p><b>Your other card.</b> A transfer may take up to 14 business days. Please keep making payments there until it is complete.</p>
        <p><b>Canceling a transfer.</b> Call {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}) by 11:59 p.m. ET on the day you requested it.</p>
        <p><b>E-Sign and Electronic Communications Agreement.</b> We send you notices about your transfer electronically. You can ask for paper copies, free of charge, at the same number.</p>`,
      'amount-inline-minimum-error': 'Transfer amount must be at least {{bt_minimun_transfer}}.',
      'amount-inline-max-error': 'This is more than your available transfer amount.',
      'bt-enter-credit-card-number-tooltip':
        'Enter the card number for the credit account you’d like to transfer. This cannot be a credit card issued by Dravo Capital Bank.',
      'bt-cancel-dialog-body':
        'Canceling this balance transfer request will stop the process, and the information you have entered will not be saved. If you wish to proceed, please confirm below.',
      'bt-consent-not-consent': 'Oops. To continue, please check the box confirming that you understand and agree.',
    },
  },
  rewards_landing_page: {
    texts: { 'redeemed-all-rewards-desc-text': 'You’ve redeemed all your rewards. Go get some more!' },
  },
  reward_certificates: {
    texts: {
      'rewards-tracker-header': 'You have {{availablePoints}} in rewards available',
      'rewards-tracker-dollar-sub-copy': 'Keep earning to get your next certificate.',
    },
  },
  rewards_program_detail_page: { texts: { 'program-details-tagline': 'Your go-to card for rewards.' } },
  rewards_success_dialog: {
    texts: {
      'success-dialog-congratulations-title': 'Congratulations!',
      'success-dialog-cashback-text':
        '<p>Your direct deposit of ${{paymentAmount}} is processing. This may take a few days.</p>',
    },
  },
  redeem_your_reward_dollars_page: {
    texts: {
      'reward-direct-deposit-non-qualified-content':
        'Redeem your cash back directly into an account you’ve used to make a payment.',
    },
  },
  card_alerts_landing: { texts: { 'card-alerts-history-button': 'Alert history' } },
  // The names of the buyer, not of who types them.
  authorized_buyers_main_page: {
    texts: {
      add_auth_buyer_first_name_field: 'First Name',
      add_auth_buyer_middle_initial_field: 'Middle Initial',
      add_auth_buyer_last_name_field: 'Last Name',
    },
    ctas: { 'auth-buyers-add-cta': 'Add authorized buyer' },
  },
  card_alerts_update: {
    texts: {
      'card-alerts-title-exceeds-credit-limit': 'Set alert for a balance at or above your credit limit',
      'card-alerts-message-error-delivery': 'You must choose one or more delivery methods for changes to be saved.',
    },
  },
  card_lock_unlock_main_page: {
    texts: {
      'lock-unlock-amex-card-number-text': 'Card •',
      'lock-page-Description-text':
        'Locking your card will temporarily stop purchases, cash advances and balance transfers on a physical card.\n\nYou can still enable recurring charges and other activity.\n\nPlease continue to pay your bill and manage your account while the card is locked.\n\nYou can dispute transactions or deactivate and request a new card.',
      // Also of an authorized buyer's card.
      'unLock-page-Description-text': 'Once this card is unlocked, it can be used for purchases again.',
      'lock-unlock-help-contents':
        '<p>If you need help, send us a message through <a href="/SmcCompose" title="Go to Secure Message Center">Secure Message Center</a> or contact Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}).</p>',
      'account-setting-lock-success-email-text':
        '<p>The email we have for you is <strong>{{email}}</strong>. If that email is wrong, please <a href="/EditYourEmail" title="Go to edit email page">update it now</a>.</p>',
    },
  },
  // "Congratulations!" stands above them. A card that is activated can still be locked, and there may be several.
  card_activation_page: {
    texts: {
      'primary-card-activation-dialog-desc': '{{fullName}}, your card is activated.',
      'additional-card-activation-success-desc': 'Card activation is complete for {{authBuyerNames}}.',
    },
  },
  card_activation_account_setting_page: {
    texts: {
      'as-primary-card-activation-dialog-desc': '{{fullName}}, your card is activated.',
      'as-additional-card-activation-success-desc': 'Card activation is complete for {{authBuyerNames}}.',
    },
  },
  mobile_wallet_page: {
    texts: {
      'mobile-wallet-tooltip-desc':
        'A digital wallet is secure and easy to use. Your credit card information is never shared when you make purchases.',
    },
  },
  replace_card: {
    texts: {
      // The page shows it for damaged cards, too, which still work.
      'replace-card-we-deactivated-your-old-card':
        '<p>A lost card no longer works. A damaged one works until you activate the new one.</p>',
    },
  },
  account_vantel: {
    texts: {
      'account-vantel-tile-desc':
        'Account Vantel can make the minimum payments on your account for up to 12 months if an eligible event occurs.',
      // Who has just changed it reads them.
      'account-vantel-not-eligible-enroll-error-message':
        'Your cancellation is still being processed. After that you can enroll again.',
      'account-vantel-not-eligible-unenroll-error-message':
        'Your enrollment is still being processed. After that you can cancel it.',
      'account-vantel-cancel-title': 'Are you sure you’d like to unenroll from Account Vantel?',
      'account-vantel-cancel-desc':
        '<p><b>You’ll miss out on receiving assistance for qualifying life events:</b></p><ul><li>Involuntary unemployment</li><li>Hospitalization</li><li>Disability</li><li>Loss of life</li><li>Unpaid family leave of absence</li></ul>',
    },
    ctas: { 'account-vantel-button-unenroll': 'Unenroll from Account Vantel' },
  },
  credit_limit_increase_account_setting: {
    texts: {
      credit_limit_increase_desc_as: `<p>Requesting a credit limit increase will not affect your overall credit score.</p><p>&nbsp;</p>
        <p>Please note we may need to access your credit report when considering your request. By submitting this request, you grant us permission to do so.</p><p>&nbsp;</p>
        <p>If you do not wish to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please do not include it in your Annual Income amount.</p><p>&nbsp;</p>
        ${spousesIncome}`,
      // New accounts read it, too.
      credit_limit_increase_error_ineligible_text:
        '<p>Your account is not eligible to request a credit limit increase, because it is new or because you have a pending request. For more information, please send us a message via <a href="/SmcMain.html">Secure Message Center</a> or call Customer Care at <a title="Call Customer Care" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Call Customer Care" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>).</p>',
    },
  },
  not_enrolled: {
    texts: {
      'not-enrolled-details':
        '<p>Paperless reduces clutter with secure, electronic access to your monthly billing statements, payment due date reminders and other credit card account communications.</p><p>By selecting “I understand and agree” and tapping “Enroll in paperless,” I am authorizing Dravo Capital Bank to send me paperless billing.</p>',
    },
  },
  enrolled: {
    texts: {
      // Who enrolled long ago reads them, too.
      'enrolled-confirmation': 'Your monthly email reminder goes to',
      'enrolled-info': 'If you have just enrolled, you may receive one more paper statement.',
      'paperless-enrolled-info-fee-statement':
        'If you unenroll from paperless statements, a $2.99 fee may apply each month a paper statement is mailed to you. You may continue to receive other communication electronically.',
    },
    ctas: { 'enrolled-cta-unenroll': 'Unenroll from paperless' },
  },
  cancel_paperless_nag: {
    texts: {
      'cancel-paperless-nag-title': 'Are you sure you’d like to unenroll from paperless statements?',
      'cancel-paperless-nag-body': '<p>Consider keeping paperless statements for simplicity and convenience.</p>',
      'paperless-enrolled-prompt-info-fee-statement':
        '<p>If you unenroll from paperless statements, a $2.99 fee may apply each month a paper statement is mailed to you.</p>',
    },
    ctas: { 'cancel-paperless-nag-cta-unenroll': 'Yes, unenroll me' },
  },
  edit_password_page: {
    texts: { 'verify-password-empty-error': 'Please enter your new password again to verify it.' },
  },
  edit_your_profile_address_page: {
    texts: {
      'profile-address-title-text': 'Edit your address',
      'profile-address-saved-text': 'We saved your address changes.',
      'profile-zip-code-error-text': 'Please enter your 5-digit ZIP code without any letters or special characters',
      'profile-zip-code-invalid-error': 'Please enter a valid ZIP code',
      'profile-postal-code-invalid-error': 'Please enter a valid postal code',
    },
  },
  edit_your_email_confirmation_page: {
    texts: { 'email-confirmation-error-dialog-title': 'Check your email.' },
    // The phone's page has the same buttons. Screen readers say these words, too.
    ctas: { 'continue-to-confirm-email-cta': 'Continue', 'email-confirmation-cancel-cta': 'Cancel' },
  },
  edit_your_phone_number_confirmation_page: {
    texts: {
      'check-your-mobile-phone-html-text':
        'We sent a confirmation code to the mobile number we have on file. Please enter the unique ID code you received.',
      'check-your-mobile-phone-alert-message-sent-text': 'We sent a new code to <b>your mobile number.</b>',
    },
  },
  edit_your_income_page: {
    texts: {
      'eyi-title-desc-text': `<p>Federal law requires us to consider your income before making any credit limit increases. Keeping your income information up-to-date also makes it easier for us to consider you for a future credit limit increase.</p>
        <p><strong>Total annual income</strong></p>
        <p>If you do not wish to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please do not include it in your Annual Income amount.</p>
        ${spousesIncome}`,
      'eyi-annual-income-desc-text': `<p>If you don’t want to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please don’t include it in your annual income amount.</p><p>&nbsp;</p>
        ${spousesIncome}`,
    },
  },
  edit_your_profile_name_page: {
    texts: {
      'profile-first-name-error': 'Please enter your first name without numbers or special characters',
      'profile-last-name-error': 'Please enter your last name without numbers or special characters',
      'profile-title-initial-suffix-text': 'Title/Initial/Suffix',
    },
  },
  edit_your_profile_main_page: {
    texts: {
      'edit-profile-name-not-allowed-error-title': 'You can’t update your name.',
      // New accounts read it, too.
      'edit-profile-name-recent-change-error': 'Because your account is new or was changed recently',
    },
  },
  edit_your_profile_phone_numbers_page: {
    // It shows after a confirmation, even if nothing has changed.
    texts: { 'edit-your-phone-num-success-desc-text': '<p>Your {{phoneType}} number is confirmed.</p>' },
  },
  edit_your_name_confirmation_page: {
    texts: {
      'profile-name-change-request-text': 'You successfully updated your name',
      'name-change-request-information-html-text': '<p>You should get your new card within two weeks.</p>',
    },
  },
  secure_message_center_compose: {
    texts: {
      // It shows after a confirmation, even if nothing has changed.
      'smc-compose-success': 'Your email address is confirmed',
    },
  },
  // Screen readers would say "Continue to learn more".
  policies_and_terms_page: { texts: { 'do-not-sell-or-share-info-text': 'Do Not Sell or Share My Information' } },
  brand_specific_policies_and_terms_content: {
    texts: { 'as-do-not-sell-or-share-info-text': 'Do Not Sell or Share My Information' },
  },
  // Screen readers would say "Continue to the message", where messages are chosen to be deleted.
  secure_message_center_landing_page: { ctas: { 'smc-select-cta': 'Select' } },
  secure_message_center_message_detail_page: { texts: { 'smc-detail-reply-characters': 'characters remaining' } },
};
