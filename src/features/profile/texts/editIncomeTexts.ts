import { cta, html, pageTexts, spokenImage, text } from '@/content/pageTexts';

export const editIncomeTexts = pageTexts('editYourIncome', {
  title: text('edit-your-income-title', 'Edit your income'),
  description: html(
    'eyi-title-desc-text',
    '<p>Federal law requires us to consider your income before making any credit limit increases. Keeping your income information up-to-date also makes it easier for us to consider you for a future credit limit increase.</p>\n<p><strong>Total annual income</strong></p>\n<p>If you do not wish to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please do not include it in your Annual Income amount.</p>\n<p>For Married Wisconsin Residents: If your spouse is also a Wisconsin resident, you may combine you and your spouse&apos;s financial information.</p>',
  ),
  income: text('eyi-field-label', 'Total annual income', 'Select to edit your income'),
  incomeError: text('eyi-field-error', 'Please enter your income'),
  toolTipLabel: spokenImage('eyi-tooltip-icon', 'Select to open tooltip'),
  toolTipTitle: text('eyi-tooltip-title', 'Total annual income'),
  toolTip: html(
    'eyi-annual-income-desc-text',
    "<p>If you don’t want to have alimony, child support and/or separate maintenance income considered as a basis for repaying this obligation, please don’t include it in your annual income amount.</p>\n<p>&nbsp;</p>\n<p>For Married Wisconsin Residents: If your spouse is also a Wisconsin resident, you may combine you and your spouse's financial information.</p>",
  ),
  submit: cta('eyi-submit-cta', 'Submit', 'Submit'),
  cancel: cta('eyi-cancel-cta', 'Cancel', 'Select to cancel'),
  savedTitle: text('eyi-excellent-text', 'Excellent!'),
  saved: text('eyi-successfull-text', 'You have successfully updated your annual income.'),
});
