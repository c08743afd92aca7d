import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { AnimationFileView } from '@/components/media/AnimationFileView';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { stripHtml } from '@/core/util/formatting/html';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { AccountVantelEnrolledBlock } from '@/features/enrolments/components/AccountVantelEnrolledBlock';
import { registrationTexts as texts } from '../texts/registrationTexts';

const shownMs = 5000;

interface RegistrationOutcome {
  /** Statements come by e-mail from now on. */
  isPaperless: boolean;
  /** That was wanted, and has not worked. */
  isPaperlessMissed: boolean;
  /** Names the kind of payment protection that has come along; most kinds have no name. */
  protectionLabel?: string;
}

/** Celebrates that somebody has signed up, until they close it, or for five seconds. */
export const showRegistrationCompleted = (outcome: RegistrationOutcome) =>
  showDialog<'close'>(answer => <RegistrationCompletedOverlay {...outcome} onClose={() => answer('close')} />, {
    name: 'Sign up-Registration',
    backAnswer: 'close',
  });

const RegistrationCompletedOverlay = observer(function RegistrationCompletedOverlay(
  props: RegistrationOutcome & { onClose(): void },
) {
  const { isPaperless, isPaperlessMissed, protectionLabel } = props;
  const hasMore = isPaperless || protectionLabel !== undefined;
  const close = useLatestCallback(props.onClose);
  useEffect(() => {
    FeedbackSurveyBridge.sendSurveyScreenName('userRegisteredAction');
    const timer = setTimeout(close, shownMs);
    return () => clearTimeout(timer);
  }, [close]);
  return (
    <SuccessDialog
      testID="registrationSuccessDialogBox"
      closeTestID="registrationSuccessDialogCloseIcon"
      title={hasMore ? texts.registrationSuccessful : texts.registrationPageSuccessTitle}
      picture={<AnimationFileView source={texts.registrationFireworkGif} style={styles.fireworks} />}
      onClose={close}
      buttons={
        isPaperlessMissed ? (
          <PrimaryButton testID="goToLogInButton" onPress={close}>
            {brandCommonTexts.paperlessApiFailsCta}
          </PrimaryButton>
        ) : undefined
      }
    >
      <AppText token="bodyText2" style={styles.centred}>
        {hasMore ? texts.accessOnlineAccount : texts.registrationPageSuccessDesc}
      </AppText>
      {isPaperless ? (
        <PaperlessNews
          icon="paperlessCircle"
          title={texts.paperlessEnrolled}
          details={texts.paperlessElectronicStatement}
        />
      ) : null}
      {protectionLabel === undefined ? null : <AccountVantelEnrolledBlock label={protectionLabel} />}
      {isPaperlessMissed ? (
        <PaperlessNews
          icon="alert"
          title={brandCommonTexts.paperlessApiFailsTitle}
          details={stripHtml(brandCommonTexts.paperlessApiFailsDescription)}
        />
      ) : null}
    </SuccessDialog>
  );
});

interface PaperlessNewsProps {
  icon: TesselIconKey;
  title: string;
  details: string;
}

const PaperlessNews = observer(function PaperlessNews({ icon, title, details }: PaperlessNewsProps) {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.news}>
      <DesignIcon icon={icon} size={40} color={primary} />
      <View style={styles.newsText}>
        <AppText token="bodyText1" weight={700}>
          {title}
        </AppText>
        <AppText token="bodyText2">{details}</AppText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  fireworks: { width: 160, height: 120 },
  centred: { textAlign: 'center' },
  news: { flexDirection: 'row', gap: 14, marginTop: 8 },
  newsText: { flex: 1, gap: 4 },
});
