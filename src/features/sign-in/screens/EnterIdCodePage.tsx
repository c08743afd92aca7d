import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { MaskedTextField } from '@/components/fields/editBoxFamily';
import { Form } from '@/components/fields/Form';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import type { IdCodeRouteArgs } from '@/navigation/destinations/IdCodeRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useSurveyScreen } from '@/navigation/useSurveyScreen';
import { IdCodePage } from '../components/IdCodePage';
import { EnterIdCodeController } from '../controllers/EnterIdCodeController';
import { enterIdTexts } from '../texts/idCodeTexts';

const codeFormatters = [acceptOnly(/[0-9]/), limitLength(8)];

/** Takes the one-time code that the cardholder has received. */
export const EnterIdCodePage = observer(function EnterIdCodePage({ extra }: PageProps<IdCodeRouteArgs>) {
  useTrackedPage('Enter ID Code');
  useSurveyScreen('Have ID Code Page');
  const [verification] = useState(() => new EnterIdCodeController(extra));
  return (
    <Form refusals={verification.refusals} onSubmit={verification.verify}>
      <IdCodePage
        testID="verifyIDScreen"
        title={enterIdTexts.vidTitle}
        background={enterIdTexts.vidBackground}
        wave={enterIdTexts.vidWaveBackground}
        buttons={
          <PrimaryButton
            testID="verifyIdVerifyButton"
            aria-label={enterIdTexts.vidVerifyCtaAccessibility}
            onPress={verification.verify}
          >
            {enterIdTexts.vidVerifyCta}
          </PrimaryButton>
        }
        cancel={{ label: enterIdTexts.vidCancelCta, testID: 'verifyIdCancelButton' }}
      >
        <AppText token="bodyText1">{enterIdTexts.vidDesc}</AppText>
        <MaskedTextField
          label={enterIdTexts.vidCodeText}
          aria-label={enterIdTexts.vidCodeTextAccessibility}
          keyboard="number"
          autoComplete="one-time-code"
          formatters={codeFormatters}
          value={verification.code}
          errorText={verification.codeError}
          onChangeText={verification.setCode}
          onSubmit={verification.checkCode}
        />
        <TertiaryButton
          testID="verifyIdDidNotGetCodeButton"
          aria-label={enterIdTexts.vidDidntReceiveCodeCtaAccessibility}
          onPress={() => router.pop()}
        >
          {enterIdTexts.vidDidntReceiveCodeCta}
        </TertiaryButton>
        <DesignHtmlText html={enterIdTexts.vidInstructions} token="bodyText2" />
      </IdCodePage>
    </Form>
  );
});
