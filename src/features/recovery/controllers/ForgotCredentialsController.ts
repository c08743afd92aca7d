import { type CardOwner, identificationCodes, noCardOwner } from '@/components/card-owner/CardOwner';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { FormState } from '@/components/fields/FormState';
import { fetchClientVariables, hasClientVariables } from '@/content/clientVariables';
import { commonTexts } from '@/content/tables/commonTexts';
import { controllerOf } from '@/core/scopes/useController';
import { revokeAndClearSession } from '@/core/session/SessionService';
import { waitBriefly } from '@/core/session/unlessLoggedOut';
import { shareRunning } from '@/core/util/shareRunning';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { lookupUsername } from '../data/lookupUsername';
import { startPasswordReset } from '../data/startPasswordReset';
import { forgotTexts } from '../texts/forgotTexts';
import { askWhenConnected, type StepAfterLoader } from './askWhenConnected';
import { checkCardOwner, problemOf } from './checkCardOwner';
import { showForgotAlert } from './showForgotAlert';

interface ForgetfulOwner extends CardOwner {
  /** Whoever has forgotten the password may name the user instead of the card. */
  knows: 'cardNumber' | 'username';
  username: string;
}

const nobody: ForgetfulOwner = { ...noCardOwner, knows: 'cardNumber', username: '' };

/** Finds out who has forgotten their user name, or leads them to a new password. */
export class ForgotCredentialsController {
  readonly form = new FormState(nobody, { findErrors });

  constructor(private readonly wantsPassword: boolean) {}

  /** A second tap joins the first. */
  readonly submit = shareRunning(async () => {
    if (!this.form.accept(findErrors(this.form.values))) return;
    await askWhenConnected(() => this.findUser());
  });

  private async findUser(): Promise<StepAfterLoader> {
    const { values } = this.form;
    const found = await lookupUsername({
      userNameOrAccountNumber: values[values.knows],
      zipCode: values.zipCode,
      identificationNumber: values.identificationNumber,
      identificationType: identificationCodes[values.identificationType],
    });
    if (!found.isRight()) return () => showForgotAlert(found.value.message);
    const { userName } = found.value;
    const phoneNumber = fetchPhoneNumber();
    // What the phone remembers may be somebody else's.
    await revokeAndClearSession();
    controllerOf(LoginController).fill(userName);
    if (!this.wantsPassword) {
      await phoneNumber;
      return () => this.leadOn(() => RecoveryRoutes.goFoundUsername({ username: userName }));
    }
    const reset = await startPasswordReset(userName);
    if (!reset.isRight()) return () => showForgotAlert(reset.value.message);
    const contact = reset.value;
    if (!contact.email && !contact.phonenumber) {
      await phoneNumber;
      return showMissingContact;
    }
    return () => this.leadOn(() => IdCodeRoutes.pushRequestIdCode(contact));
  }

  /** The page stays below the next one; what was typed on it does not. */
  private leadOn(open: () => Promise<unknown>) {
    void open();
    this.form.begin(nobody);
  }
}

function findErrors(owner: ForgetfulOwner) {
  const { cardNumber, ...others } = checkCardOwner(owner, {
    cardNumber: commonTexts.forgotPageCreditCardNotValid,
    zipCode: forgotTexts.forgotPageZipCodeNotValid1,
  });
  if (owner.knows === 'cardNumber') return { cardNumber, ...others };
  const { noInputError, forgotPageUsernameNotValid } = commonTexts;
  return {
    username: problemOf(owner.username, 'registrationUsername', noInputError, forgotPageUsernameNotValid),
    ...others,
  };
}

/** What comes next names the number to call. Who has none of this brand yet waits for it, but not for long. */
async function fetchPhoneNumber() {
  const fetching = waitBriefly(fetchClientVariables('global'));
  if (!hasClientVariables()) await fetching;
}

async function showMissingContact() {
  // Its only button, "Close", answers "leave": there is nothing more to do on this page.
  if ((await showPageExitDialog('noPhoneNumberOrEmailForgotPassword')) !== 'leave') return;
  if ((await showPageExitDialog('leaveForgotPassword')) === 'leave') await SignInRoutes.goSignIn();
}
