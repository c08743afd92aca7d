import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { askBeforeAnother } from '@/components/dialogs/askBeforeAnother';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { controllerOf } from '@/core/scopes/useController';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { isPastDate } from '@/core/util/dates/parseDate';
import { shareRunning } from '@/core/util/shareRunning';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import { SettingsRoutes } from '@/navigation/destinations/SettingsRoutes';
import { FraudCheckRouter } from '@/navigation/FraudCheckRouter';
import { maxBuyers } from '../data/authorizedBuyers';
import { authorizedBuyerTexts, addBuyerErrors as errors, addBuyerTexts as texts } from '../texts/authorizedBuyerTexts';
import { orderBuyerCard } from './orderBuyerCard';

type NameField = 'firstName' | 'middleInitial' | 'lastName';

/** Who is to get a card of the account. */
export class AddAuthorizedBuyerController {
  readonly form = new FormState({
    firstName: '',
    middleInitial: '',
    lastName: '',
    suffix: '',
    dateOfBirth: undefined as CalendarDate | undefined,
    relationship: '',
  });

  /** Whoever empties a field hears at once what belongs there. */
  readonly typeName = (field: NameField, typed: string) => {
    this.form.change({ [field]: typed });
    if (!typed.trim()) this.form.warn({ [field]: errors[field] });
  };

  /** Marks an emptied day at once, and one that cannot be when it has all its digits. */
  readonly typeDateOfBirth = (dateOfBirth: CalendarDate | undefined, typed: string) => {
    this.form.change({ dateOfBirth });
    const isWhole = typed === '' || typed.length === 'mm/dd/yyyy'.length;
    if (isWhole) this.form.warn({ dateOfBirth: dateOfBirthError(dateOfBirth) });
  };

  /** It runs until the next page is there: whoever goes on tapping orders nothing more. */
  readonly submit = shareRunning(async () => {
    const { values, accept, submit } = this.form;
    const { suffix, dateOfBirth, relationship } = values;
    const firstName = values.firstName.trim();
    const middleInitial = values.middleInitial.trim();
    const lastName = values.lastName.trim();
    // The middle initial may be missing, whatever its field says.
    const isFine = accept({
      firstName: firstName ? undefined : errors.firstName,
      lastName: lastName ? undefined : errors.lastName,
      dateOfBirth: dateOfBirthError(dateOfBirth),
      relationship: relationship ? undefined : errors.relationship,
    });
    if (!isFine || !dateOfBirth || refuseDuringCardUpgrade()) return;

    const buyer = {
      name: { firstName, ...(middleInitial && { middleInitial }), lastName, ...(suffix && { suffix }) },
      relationship,
      dateOfBirth,
    };
    const outcome = await submit(async () => {
      if (!(await askBeforeAnother('newBuyer', controllerOf(ProfileController).profileInfo))) return undefined;
      if (await refuseWithoutNetwork()) return undefined;
      return FraudCheckRouter.send(() => withLoader(() => orderBuyerCard(buyer)), {
        triggerAction: 'Add Auth Buyer',
        screenName: 'Authorized Buyers',
      });
    }, texts.failureTitle);
    if (outcome === 'added') await tellAdded();
    if (outcome === 'unknown') await tellDoubt();
  });
}

const dateOfBirthError = (date: CalendarDate | undefined) =>
  date && isPastDate(date) ? undefined : errors.dateOfBirth;

/** No way leads back to the form, which would order a second card. */
async function tellAdded() {
  AdobeAnalyticsServices.adobeTrackAction('Authorized Buyers', 'Auth Buyer Added Success', { loggedIn: true });
  const buyers = controllerOf(ProfileController).profileInfo.value?.authBuyer.authBuyers ?? [];
  await SettingsRoutes.replaceWithAuthorizedBuyerAdded({ canAddMore: buyers.length < maxBuyers });
}

async function tellDoubt() {
  await SettingsRoutes.goToAuthorizedBuyers();
  showAppErrorDialog(texts.outcomeUnknown, { title: authorizedBuyerTexts.title, neutralTitle: true });
}
