import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { alertTexts } from '@/content/tables/alertTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import type { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import type { Either } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { shareRunning } from '@/core/util/shareRunning';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { router } from '@/navigation/Router';
import { changeName, type PersonName } from '../data/changeName';
import { nameSavedTexts, editNameTexts as texts } from '../texts/editNameTexts';
import { sendProfileChange, showProfileChange } from './profileChanges';

export class EditNameController {
  readonly form: FormState<PersonName & { reason: string }>;

  constructor({ firstName, middleInitial, lastName, suffix }: SharedData) {
    this.form = new FormState({ firstName, middleInitial, lastName, suffix, reason: '' });
  }

  /** A second tap joins the first: each new name brings a card. */
  readonly submit = shareRunning(async () => {
    const { reason, suffix, ...typed } = this.form.values;
    const name = {
      firstName: typed.firstName.trim(),
      middleInitial: typed.middleInitial.trim(),
      lastName: typed.lastName.trim(),
      suffix,
    };
    const isFine = this.form.accept({
      firstName: name.firstName ? undefined : texts.firstNameError,
      lastName: name.lastName ? undefined : texts.lastNameError,
      reason: reason ? undefined : texts.reasonError,
    });
    if (!isFine || (await refuseWithoutNetwork())) return;
    const outcome = await sendProfileChange(this.form, 'Edit Name', () => orderNewName(name, reason));
    if (outcome === 'unknown') return tellDoubt();
    if (!outcome) return;

    showProfileChange('Edit Name', name);
    const { addAlert } = controllerOf(AlertBannerManager);
    await ProfileRoutes.replaceWithEditNameSuccess(name);
    addAlert({ alertTitle: nameSavedTexts.success, content: nameSavedTexts.saved });
  });
}

/** Changes the name once: each time the bank sends a card. Call it below a loader. */
async function orderNewName(name: PersonName, reason: string): Promise<Either<ApiFailure, 'done' | 'unknown'>> {
  const account = controllerOf(SharedDataRepository);
  const hasName = (known?: PersonName) => !!known && spelled(known) === spelled(name);
  const wasThere = hasName(account.value);
  const answer = await changeName(name, reason);
  return outcomeOf(answer, account, known => (wasThere ? undefined : hasName(known)));
}

/** The bank may have it in capitals. */
const spelled = ({ firstName, middleInitial, lastName, suffix }: PersonName) =>
  [firstName, middleInitial, lastName, suffix].join('|').toUpperCase();

/** The way back to the form would lead to a second card. */
function tellDoubt() {
  router.pop();
  showErrorDialogWithHaptics(texts.outcomeUnknown, alertTexts.loginPageAlertDialogTitle);
}
