import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { isMobileConfirmed, phoneNumbersOf } from '@/features/profile/data/phoneNumbers';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import {
  closeAlertPromptTexts,
  noPhoneTexts,
  unconfirmedEmailTexts,
  unconfirmedPhoneTexts,
} from '../texts/cardAlertTexts';

/** Nothing can be sent to people without an address: they enter it first. */
export const openEmailConfirmation = () =>
  controllerOf(SharedDataRepository).value?.email
    ? ProfileRoutes.pushEditEmailConfirmation()
    : ProfileRoutes.pushEditEmail({ fromCardAlerts: true });

/** What stands against alerts by e-mail or text, and the way to change that. */
const prompts = {
  emailConfirmation: {
    texts: unconfirmedEmailTexts,
    action: 'Enable Card Alert Email Not Confirmed Prompt Continue CTA',
    open: openEmailConfirmation,
  },
  phoneConfirmation: {
    texts: unconfirmedPhoneTexts,
    action: 'Enable Card Alert Phone Not Confirmed Prompt Continue CTA',
    open: ProfileRoutes.pushEditPhoneConfirmation,
  },
  noPhoneOnFile: {
    texts: noPhoneTexts,
    action: 'Enable Card Alert No Phone on File Prompt Continue CTA',
    open: () => ProfileRoutes.pushEditPhoneNumber({ fromCardAlerts: true }),
  },
};
export type AlertPromptType = keyof typeof prompts;

/** The number to which alerts are sent; empty when there is none, whatever other phones somebody has. */
export function alertPhone(): string {
  const account = controllerOf(SharedDataRepository).value;
  return account ? phoneNumbersOf(account).MOBILE : '';
}

/** Why no alert can go out that way; undefined when nothing stands against it. */
export function alertObstacle(channel: 'email' | 'text'): AlertPromptType | undefined {
  const account = controllerOf(SharedDataRepository).value;
  if (channel === 'email') {
    const { isEmailConfirmed, isEmailStatusUnconfirmedOrPending } = account?.accountSettings ?? {};
    return isEmailConfirmed && !isEmailStatusUnconfirmedOrPending ? undefined : 'emailConfirmation';
  }
  if (!alertPhone()) return 'noPhoneOnFile';
  return account && isMobileConfirmed(account) ? undefined : 'phoneConfirmation';
}

/** Says why a way cannot be chosen, and leads on if wanted. */
export async function showContactPrompt(type: AlertPromptType) {
  const { texts, action, open } = prompts[type];
  void HapticFeedbackHelper.play('heavy');
  const choice = await showAlertCard<'goOn' | 'close'>(
    {
      backdrop: 'error',
      title: texts.title,
      message: texts.message,
      buttons: [{ answer: 'goOn', label: texts.goOn, spoken: texts.spokenGoOn }],
      closeAnswer: 'close',
      closeLabel: closeAlertPromptTexts.close,
    },
    { durationMs: 500 },
  );
  if (choice !== 'goOn') return;
  AdobeAnalyticsServices.adobeTrackAction('Account Alerts', action, { loggedIn: true });
  void open();
}
