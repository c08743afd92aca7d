import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { printPdf } from '@/platform/printPdf';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { fillOfferHtml } from '../controllers/fillOffer';
import { transferTermsTexts as texts } from '../texts/balanceTransferTexts';

/** What holds for the offer, to read or to keep. Without an offer there is nothing to show. */
export async function showBalanceTransferTerms() {
  const { firstOffer } = controllerOf(BalanceTransferController);
  if (!firstOffer) return;
  const terms = fillOfferHtml(texts.terms, firstOffer);
  const answer = await showDialog<'download' | 'close'>(
    close => (
      <BaseDialog
        type="wideSheet"
        title={texts.title}
        closesOutside
        onClose={() => close('close')}
        buttons={
          <>
            <TertiaryButton icon={<DownloadIcon />} onPress={() => close('download')}>
              {texts.download}
            </TertiaryButton>
            <PrimaryButton size="large" testID="balanceTransferTermsClose" onPress={() => close('close')}>
              {texts.close}
            </PrimaryButton>
          </>
        }
      >
        <DesignHtmlText html={terms} token="bodyText1" hasMargins />
      </BaseDialog>
    ),
    { name: 'Balance Transfer Terms', backAnswer: 'close' },
  );
  if (answer !== 'download') return;
  const action = 'Balance Transfer Terms and Condition';
  AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Terms', action, { loggedIn: true });
  await printPdf(terms);
}

const DownloadIcon = observer(function DownloadIcon() {
  return <DesignIcon icon="download" size={27} color={useDesignTheme().colors.accent} />;
});
