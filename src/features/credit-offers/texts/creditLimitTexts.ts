/*
 * Declares the wording for asking for more credit: the form, its tooltip, the refusals, the
 * pending page, the approval and the tile. The groups follow the screens, while the name given to
 * `pageTexts` follows the content page, so two groups can share one name. A third argument to
 * `cta` supplies the spoken label, which screens read under the entry's name plus "Accessibility",
 * as with `submitAccessibility`.
 */
import { cta, html, image, pageTexts, spokenText, text } from '@/content/pageTexts';

/**
 * CreditLimitIncreasePage shows the description as HTML and gives the field two labels: `income`
 * to see and `spokenIncome` for screen readers. `unknown` is for a request whose result never came
 * back: it must not claim success or failure, since the request may have arrived and a second one
 * would then be a repeat.
 */
export const creditLimitTexts = pageTexts('creditLimitIncreaseAccountSetting', {
  title: text('credit_limit_increase_title_as', 'Credit Limit Increase'),
  description: html(
    'credit_limit_increase_desc_as',
    "<p>Requesting a credit limit increase will not have an affect on your overall credit score.</p><p>&nbsp;</p><p>Please note we may need to access your credit report when considering your request. By submitting this request, you grant us permission to do so.</p><p>&nbsp;</p><p>If you do not wish to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please do not include it in your Annual Income amount.</p><p>&nbsp;</p><p>For Married Wisconsin Residents: If your spouse is also a Wisconsin resident, you may combine you and your spouse's financial information.</p>",
  ),
  income: text('credit_limit_increase_total_income_as', 'Total Annual Income'),
  spokenIncome: spokenText('credit-limit-increase-edit-field', 'Enter your total annual income'),
  incomeError: text(
    'credit_limit_increase_error_msg_annual_income',
    'Please enter your annual income as a numeric value.',
  ),
  submit: cta('credit-limit-increase-submit-cta', 'Submit', 'Submit your credit limit increase request'),
  unknown: text(
    'credit-limit-increase-outcome-unknown',
    'We don’t know yet whether your request was received. Please look at your credit limit before you try again.',
  ),
});

/**
 * Passed whole to `showToolTip`, so the names `title` and `message` are part of that call and
 * cannot be changed here alone. The title also serves as the spoken label of the tooltip button.
 */
export const incomeTipTexts = pageTexts('creditLimitIncreaseInfo', {
  title: text('credit_limit_increase_info_tool_tip_title', 'Why do we need this?'),
  message: text(
    'credit_limit_increase_info_tool_tip_desc',
    'In order to comply with federal law, and to determine factors such as your credit limit, we consider your ability to meet the payment obligations associated with this account. Your income information is part of that consideration.',
  ),
});

/** For those who cannot ask for more credit here. */
export const noIncreaseTexts = pageTexts('creditLimitIncreaseAccountSetting', {
  ineligibleTitle: text('credit_limit_increase_error_ineligible_title_text', 'Request Credit Limit Increase'),
  ineligible: html(
    'credit_limit_increase_error_ineligible_text',
    '<p>Your account is not eligible to request a credit limit increase because you have a pending request for credit limit increase. For more information, please send us a message via <a href="/SmcMain.html">Secure Message Center</a> or call Customer Care at <a title="Call Customer Care" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Call Customer Care" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>).</p>',
  ),
  jointTitle: text('cli-joint-account-title', 'Please call Customer Care'),
  joint: html(
    'cli-joint-account-message',
    '<p>A credit limit increase needs to be requested by both the primary and joint cardholders. To continue, please call Customer Care at <a title="Call Customer Care" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (<b>TDD/TTY</b> <a title="Call Customer Care" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>) when both are available.</p>',
  ),
});

/**
 * CreditLimitPendingView runs the description through ContentPlaceholders before showing it,
 * because the phone numbers are markers. Each number occurs twice, as {{clientCsPhone}} to read
 * and as a bare name in the `tel:` link, so an edit has to keep both. The spoken form of `done`
 * tells what the button closes, which "Done" alone does not.
 */
export const pendingTexts = pageTexts('creditLimitIncreasePending', {
  heading: text('credit_limit_increase_pending_heading', 'We’re reviewing your credit limit request'),
  description: html(
    'credit_limit_increase_pending_description',
    '<p>Thank you for your interest in a credit limit increase. We are reviewing the information provided and we will contact you by mail within 7 to 10 business days regarding the status of your credit limit increase. If you have any questions about your account, please call Customer Care at <a title="Select to call" href="tel:/clientCsPhone">{{clientCsPhone}}</a> (TDD/TTY: <a title="Select to call" href="tel:/bankPhoneTddTty">{{bankPhoneTddTty}}</a>).</p>',
  ),
  done: cta('credit_limit_increase_pending_done_button', 'Done', 'Close out of credit limit increase screen'),
});

/**
 * `creditLimit` ends in a colon because it is a label that a figure follows. The page name is
 * shared with the tile texts below, so keys must stay distinct across both groups.
 */
export const approvalTexts = pageTexts('creditLimitIncreaseContextualDashboard', {
  title: text('credit-limit-increase-approved-title', 'Your New Available Credit'),
  creditLimit: text('credit-limit-increase-approved-credit-limit', 'Credit Limit:'),
  confetti: image('cli-success-just-confetti-gif', 'assets/images/ui_images/just_confetti.gif'),
});

/** Of the tile on the home. */
export const moreCreditTexts = pageTexts('creditLimitIncreaseContextualDashboard', {
  needMoreCredit: text('credit-limit-increase-need-more-credit', 'Need more credit?'),
  learnMore: cta('credit-limit-increase-learn-more-cta', 'Learn more'),
});
