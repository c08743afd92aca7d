import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { useController } from '@/core/scopes/useController';
import { AppText } from '@/design-system/text/AppText';
import { useClosePage } from '@/navigation/useClosePage';
import { FraudCheckPage } from '../components/FraudCheckPage';
import { FraudCheckController } from '../controllers/FraudCheckController';
import { linkExpiredTexts as texts } from '../texts/fraudCheckTexts';

/** Offers a new link in the place of one that nobody has followed in time. */
export const VerifyIdentityLinkExpiredPage = observer(function VerifyIdentityLinkExpiredPage() {
  const check = useController(FraudCheckController);
  const close = useClosePage<boolean>();
  useTrackedPage('Sentiq Verification Link Expired', { loggedIn: true });

  async function resendLink() {
    if (await check.resendLink()) close(true);
  }

  return (
    <FraudCheckPage
      testID="verifyIdentityLinkExpired"
      title={texts.title}
      goOn={{ label: texts.resendLink, testID: 'verifyIdentityResendLink', onPress: resendLink }}
      cancel={{ label: texts.cancel, onPress: () => close() }}
    >
      <AppText token="bodyText3">{texts.description}</AppText>
    </FraudCheckPage>
  );
});
