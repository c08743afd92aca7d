import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerCard } from '@/components/alerts/AlertBanner';
import { SecureAlert } from '@/components/alerts/AlertBannerManager';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import type { FraudPathType } from '@/core/network/FraudPathType';
import { useController } from '@/core/scopes/useController';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import type { FraudCheckRouteArgs } from '@/navigation/destinations/FraudCheckRoutes';
import type { PageProps } from '@/navigation/Route';
import { useClosePage } from '@/navigation/useClosePage';
import { FraudCheckPage } from '../components/FraudCheckPage';
import { FraudCheckController } from '../controllers/FraudCheckController';
import { sentLinkTexts, verifyIdentityWaitingTexts as texts, verifyIdentityTexts } from '../texts/fraudCheckTexts';

/** Waits until the cardholder has followed the link in the text message. */
export const VerifyIdentityWaitingPage = observer(function VerifyIdentityWaitingPage({
  extra,
}: PageProps<FraudCheckRouteArgs>) {
  const { mobilePhoneLastFour } = extra;
  const check = useController(FraudCheckController);
  const close = useClosePage<FraudPathType>();
  const followLink = useContext(LinkContext);
  useTrackedPage('Sentiq Verify Identity Waiting', { loggedIn: true });
  useEffect(() => check.waitForResult(close), [check, close]);
  return (
    <FraudCheckPage
      testID="verifyIdentityWaiting"
      notice={check.isNewLinkNoticed ? <NewLinkNotice onClose={check.closeNotice} /> : null}
      title={texts.title}
      cancel={{ label: verifyIdentityTexts.cancel, onPress: () => close() }}
    >
      <AppText token="bodyText3">{texts.description}</AppText>
      <View style={styles.steps}>
        <Step number={1}>
          <DesignHtmlText
            html={fillHtml(texts.step1, { clientLastFourDigitPhone: mobilePhoneLastFour })}
            aria-label={fillText(texts.step1Accessibility, {
              clientLastFourDigitPhone: spokenDigits(mobilePhoneLastFour),
            })}
          />
        </Step>
        <Step number={2}>
          <DesignHtmlText html={texts.step2} />
        </Step>
        <Step number={3}>
          <DesignHtmlText html={texts.step3} />
        </Step>
      </View>
      <DesignHtmlText
        html={ContentPlaceholders.fill(texts.help)}
        hasMargins
        onLinkTap={href => (href.startsWith('/SmsNewLink') ? check.sendNewLink() : followLink(href))}
      />
    </FraudCheckPage>
  );
});

const Step = observer(function Step({ number, children }: { number: 1 | 2 | 3; children: ReactNode }) {
  const assetPath = `assets/images/icons/identityaccessmanagement_waiting_screen_step_${number}_icon.png`;
  return (
    <View style={styles.step}>
      <ImageSourceView source={{ url: null, assetPath }} style={styles.icon} />
      <View style={styles.words}>{children}</View>
    </View>
  );
});

/** The shell's banners do not reach this page, which lies above it. */
const NewLinkNotice = observer(function NewLinkNotice({ onClose }: { onClose(): void }) {
  const { newLinkTitle: alertTitle, newLinkDescription: content } = sentLinkTexts;
  return (
    <View role="alert">
      <AlertBannerCard alert={{ ...SecureAlert.empty, alertTitle, content }} onClose={onClose} />
    </View>
  );
});

const styles = StyleSheet.create({
  steps: { gap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 56, height: 56 },
  words: { flex: 1 },
});
