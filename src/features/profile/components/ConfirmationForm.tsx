import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { commonTexts } from '@/content/tables/commonTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { confirmationTexts, emailButtonTexts } from '../texts/editEmailTexts';
import { ProfileForm } from './ProfileForm';

/** Banners whose links lead to these pages: there they would send nothing. */
const banners = {
  Phone: 'confirm-alerts-your---contact-phone-number',
  Email: 'confirm-alerts-your—email-info',
};

interface ConfirmationFormProps {
  /** As the bank's analytics call it. */
  contact: keyof typeof banners;
  /** What the bank has sent, and what to do with it; may hold HTML. */
  instruction: string;
  form: { refusals: number };
  onContinue(): void;
  sendAgain: { label: string; 'aria-label': string; testID: string; onPress(): void };
  children: ReactNode;
}

/** Waits until somebody has shown that an address or number is theirs. */
export const ConfirmationForm = observer(function ConfirmationForm(props: ConfirmationFormProps) {
  const { contact, instruction, form, onContinue, sendAgain, children } = props;
  const { label, onPress, ...sendAgainButton } = sendAgain;
  const [timesAgain, setTimesAgain] = useState(0);
  const track = (action: string) =>
    AdobeAnalyticsServices.adobeTrackAction(`Check Your ${contact}`, `Confirm ${contact} ${action} CTA`, {
      loggedIn: true,
    });
  useEffect(() => controllerOf(AlertBannerManager).removeAlertsById(banners[contact]), [contact]);
  // What is or is not confirmed now changes more of the account than these pages know.
  useOnShow(() => () => {
    if (session.isOpen) void controllerOf(SharedDataRepository).load();
  });
  return (
    <ProfileForm
      form={form}
      texts={
        contact === 'Email' ? { ...confirmationTexts, cancel: emailButtonTexts.cancelConfirmation } : confirmationTexts
      }
      testIDs={['editEmailNextKey', 'editEmailCancel']}
      onSubmit={() => {
        track('Continue');
        onContinue();
      }}
      onCancel={() => {
        track('Cancel');
        router.pop();
      }}
    >
      <WhiteCard style={styles.notice}>
        <ImageSourceView source={commonTexts.alertsGeneralIcon} style={styles.icon} />
        <View style={styles.instruction}>
          <OptionalReplayMask mask>
            <DesignHtmlText html={instruction} token="bodyText1" testID="emailKey" />
          </OptionalReplayMask>
        </View>
      </WhiteCard>
      {children}
      <TertiaryButton
        {...sendAgainButton}
        // A new code ends the one before, so two quick taps ask for one only.
        step={timesAgain}
        onPress={() => {
          setTimesAgain(timesAgain + 1);
          track('Did Not Receive Code');
          onPress();
        }}
      >
        {label}
      </TertiaryButton>
    </ProfileForm>
  );
});

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { width: 35, height: 35 },
  instruction: { flex: 1 },
});
