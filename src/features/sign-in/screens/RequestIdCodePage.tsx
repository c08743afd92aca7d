import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { maskEmail, maskPhone } from '@/core/util/formatting/contacts';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { type IdCodeRouteArgs, IdCodeRoutes } from '@/navigation/destinations/IdCodeRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import type { PageProps } from '@/navigation/Route';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { CodeChannelButton } from '../components/CodeChannelButton';
import { IdCodePage } from '../components/IdCodePage';
import { requestIdCode } from '../controllers/requestIdCode';
import { billoraLink, requestIdTexts } from '../texts/idCodeTexts';

/** Asks where a one-time code shall be sent. */
export const RequestIdCodePage = observer(function RequestIdCodePage({ extra }: PageProps<IdCodeRouteArgs>) {
  useTrackedPage('Request Code');
  useSurveyScreen('/request-id-code');
  const { phonenumber = '', email = '', from } = extra;
  const canSend = phonenumber !== '' || email !== '';

  /** Every way on is a choice of how to verify. */
  const choose = (goOn: () => unknown) => () => {
    AdobeAnalyticsServices.adobeTrackAction('Request Code', 'Choose Verification Method');
    void goOn();
  };
  return (
    <IdCodePage
      testID="requestIDScreen"
      title={from === 'forgot' && canSend ? requestIdTexts.sendIdText : requestIdTexts.sendOneTimeCodeTitle}
      background={requestIdTexts.ridBackground}
      wave={requestIdTexts.ridTandBackground}
      buttons={
        canSend ? (
          <TertiaryButton
            testID="verifyIdHaveCode"
            aria-label={requestIdTexts.requestIdHaveCodeCtaAccessibility}
            onPress={choose(() => IdCodeRoutes.pushHaveIdCode(extra))}
          >
            {requestIdTexts.requestIdHaveCodeCta}
          </TertiaryButton>
        ) : (
          <PrimaryButton
            testID="requestIdBilloraKey"
            aria-label={requestIdTexts.requestIdBilloraCtaAccessibility}
            onPress={() => ExternalLinkLauncher.openLink(billoraLink())}
          >
            {requestIdTexts.requestIdBilloraCta}
          </PrimaryButton>
        )
      }
      cancel={{ label: requestIdTexts.requestIdCancelCta, testID: 'requestIdCodePageOnCancel' }}
    >
      {canSend ? (
        <AppText token="bodyText1">{requestIdTexts.sendOneTimeCodeOptionDescription}</AppText>
      ) : (
        <DesignHtmlText html={requestIdTexts.unableToSendCodeMessage} token="bodyText1" />
      )}
      {phonenumber ? (
        <CodeChannelButton
          icon="mobilePhone"
          label={requestIdTexts.requestIdTextCodeCta}
          destination={maskPhone(phonenumber)}
          note={requestIdTexts.sendOneTimeCodeAgreementText}
          aria-label={requestIdTexts.ridIconText}
          testID="rid_field_widget_onText_key"
          onPress={choose(() => requestIdCode(extra, 'phone'))}
        />
      ) : null}
      {email ? (
        <CodeChannelButton
          icon="messages"
          label={requestIdTexts.requestIdEmailCodeCta}
          destination={maskEmail(email)}
          aria-label={requestIdTexts.ridIconEmail}
          testID="ridFieldEmailCode"
          onPress={choose(() => requestIdCode(extra, 'email'))}
        />
      ) : null}
    </IdCodePage>
  );
});
