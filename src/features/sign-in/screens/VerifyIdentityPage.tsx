import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import type { FraudPathType } from '@/core/network/FraudPathType';
import { useController } from '@/core/scopes/useController';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { type FraudCheckRouteArgs, FraudCheckRoutes } from '@/navigation/destinations/FraudCheckRoutes';
import type { PageProps } from '@/navigation/Route';
import { useClosePage } from '@/navigation/useClosePage';
import { FraudCheckPage } from '../components/FraudCheckPage';
import { FraudCheckController } from '../controllers/FraudCheckController';
import { verifyIdentityTexts as texts } from '../texts/fraudCheckTexts';

/** Offers to text the cardholder a link that proves who they are. */
export const VerifyIdentityPage = observer(function VerifyIdentityPage({ extra }: PageProps<FraudCheckRouteArgs>) {
  const { mobilePhoneLastFour } = extra;
  const check = useController(FraudCheckController);
  const close = useClosePage<FraudPathType>();
  useTrackedPage('Sentiq Verify Identity', { loggedIn: true });

  async function sendLink() {
    if (await check.sendLink()) close(await FraudCheckRoutes.pushWaiting(extra));
  }

  return (
    <FraudCheckPage
      testID="verifyIdentity"
      title={texts.title}
      goOn={{ label: texts.sendLink, testID: 'verifyIdentitySendLink', onPress: sendLink }}
      cancel={{ label: texts.cancel, onPress: () => close() }}
    >
      <DesignHtmlText
        html={fillHtml(texts.description, { clientLastFourDigitPhone: mobilePhoneLastFour })}
        aria-label={fillText(texts.descriptionAccessibility, {
          clientLastFourDigitPhone: spokenDigits(mobilePhoneLastFour),
        })}
      />
      <DesignHtmlText html={ContentPlaceholders.fill(texts.help)} />
      <DesignHtmlText html={texts.disclosure} token="bodyText2" />
    </FraudCheckPage>
  );
});
