import { cta, pageTexts } from '@/content/pageTexts';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';

const texts = pageTexts('secureHomePage', {
  setUpAutoPay: cta('secure-home-set-up-auto-pay-cta', 'Set up autopay', 'Continue to set up autopay'),
  manageAutoPay: cta('secure-home-manage-auto-pay-cta', 'Manage autopay', 'Continue to manage autopay'),
});

/** What stands on the buttons and rows that lead to autopay. Call it while drawing. */
export function autoPayLink() {
  const way = controllerOf(AccountSummaryCache).isAutoPayEnrolled ? 'manageAutoPay' : 'setUpAutoPay';
  return { label: texts[way], spokenLabel: texts[`${way}Accessibility`] };
}
