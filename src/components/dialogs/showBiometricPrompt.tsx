import { fillText } from '@/content/placeholders/fillValues';
import { biometricDialogTexts as texts } from '@/content/tables/biometricDialogTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DialogInfoButton } from '../tool-tips/DialogInfoButton';
import { showAlertCard } from './showAlertCard';

/** Offers to sign in with face or fingerprint; the promise has true when somebody wants that. */
export function showBiometricPrompt(message = texts.biometricDesc): Promise<boolean | undefined> {
  const toolTip = {
    title: texts.biometricTooltipTitle,
    message: texts.biometricTooltipDesc,
    closeLabel: texts.biometricAlertCloseIconText,
  };
  return showAlertCard<boolean>({
    type: 'bottomSheet',
    testID: 'bioMetricAlertKey',
    title: fillText(texts.biometricAlertTitle, {
      client_name: LocalStorageService.readClientCapabilities().clientName,
    }),
    info: <DialogInfoButton label={texts.biometricAlertTooltipOpenIconText} toolTip={toolTip} />,
    message,
    buttons: [
      {
        answer: true,
        label: texts.enableCta,
        spoken: texts.biometricAlertEnable,
        testID: 'biometricAlertEnableButtonKey',
      },
    ],
    closeAnswer: false,
    // Who says no is not asked again for a week.
    closesOutside: false,
    closeTestID: 'biometricsCloseIcon',
  });
}
