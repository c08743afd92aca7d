import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { FormState } from '@/components/fields/FormState';
import { alertTexts } from '@/content/tables/alertTexts';
import { controllerOf } from '@/core/scopes/useController';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { router } from '@/navigation/Router';
import { changeIncome } from '../data/changeIncome';
import { editIncomeTexts as texts } from '../texts/editIncomeTexts';
import { showProfileChange } from './profileChanges';

export class EditIncomeController {
  readonly form = new FormState({ income: '' });

  async submit() {
    const cents = typedAmount(this.form.values.income);
    const isIncome = cents !== undefined && cents >= 0;
    if (!this.form.accept({ income: isIncome ? undefined : texts.incomeError }) || !isIncome) return;
    if (refuseDuringCardUpgrade()) return;
    const isSaved = await this.form.send(() => changeIncome(cents / 100), alertTexts.loginPageAlertDialogTitle);
    if (!isSaved) return;
    showProfileChange('Edit Income');
    router.pop();
    controllerOf(AlertBannerManager).addAlert({ alertTitle: texts.savedTitle, content: texts.saved });
  }
}
