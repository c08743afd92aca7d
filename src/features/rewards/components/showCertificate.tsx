import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AppState, type AppStateStatus, StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { useFetched } from '@/components/loader/useFetched';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { formatDollars } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { Picture } from '@/design-system/pictures/Picture';
import { AppText } from '@/design-system/text/AppText';
import { screenBrightness } from '@/platform/screenBrightness';
import { nameCard, nameCardInHtml } from '../controllers/nameCard';
import type { CertificateBarCode } from '../data/certificateBarCode';
import type { RewardCertificate } from '../data/rewardCertificates';
import { RewardsProperties, RewardsPropertiesRepository } from '../data/rewardsProperties';
import { certificatesTexts, certificateDialogTexts as texts } from '../texts/certificateTexts';
import { CertificateDate } from './CertificateDate';

/** Opens a certificate above the page, as people show it at the till. */
export async function showCertificate(certificate: RewardCertificate, barCode: CertificateBarCode) {
  const close = 'close';
  await showDialog(
    answer => <CertificateDialog certificate={certificate} barCode={barCode} onClose={() => answer(close)} />,
    { name: 'Reward Certificate', backAnswer: close },
  );
}

interface CertificateDialogProps {
  certificate: RewardCertificate;
  barCode: CertificateBarCode;
  onClose(): void;
}

const CertificateDialog = observer(function CertificateDialog(props: CertificateDialogProps) {
  const { certificate, barCode, onClose } = props;
  const { certificateNo, pinCode, rewardAmt, fulfillDate, expireDate } = certificate;
  // Asks once more: after a lost answer bar code and PIN would be missing at the till.
  const brand = useFetched(useController(RewardsPropertiesRepository)) ?? RewardsProperties.empty;
  const hasBarCode = brand.enableRewardsCertBarCodeImage && barCode.binaryData !== '';
  const hasPin = brand.enableRewardsCertPinNo && pinCode !== '';
  useBrightScreen();
  return (
    <BaseDialog
      testID="certificateDialog"
      title={ContentPlaceholders.fillPlainText(
        fillText(texts.title, { rewardAmt: formatDollars(rewardAmt ?? 0).slice(1) }),
      )}
      closeLabel={texts.closeIcon}
      closeTestID="certificateCloseIcon"
      closesOutside
      onClose={onClose}
      buttons={
        <PrimaryButton testID="certificateCloseButton" aria-label={texts.closeAccessibility} onPress={onClose}>
          {texts.close}
        </PrimaryButton>
      }
    >
      <View style={styles.body}>
        <AppText token="bodyText1">{nameCard(texts.description)}</AppText>
        <View>
          <CertificateDate label={certificatesTexts.earned} day={fulfillDate} />
          <CertificateDate label={certificatesTexts.expires} day={expireDate} />
        </View>
        {hasBarCode ? (
          <View style={styles.code}>
            <AppText token="headline10">{texts.barCode}</AppText>
            <OptionalReplayMask mask style={styles.picture}>
              <Picture
                testID="certificateBarCode"
                source={{ uri: `data:${barCode.mimeType};base64,${barCode.binaryData}` }}
                style={styles.bars}
              />
            </OptionalReplayMask>
          </View>
        ) : null}
        <View style={styles.numbers}>
          <CertificateNumber label={texts.number}>{certificateNo}</CertificateNumber>
          {hasPin ? <CertificateNumber label={texts.pin}>{pinCode}</CertificateNumber> : null}
        </View>
        <View style={styles.terms}>
          <AppText role="heading" token="headline10">
            {texts.termsTitle}
          </AppText>
          <DesignHtmlText token="bodyText2" html={nameCardInHtml(texts.terms)} />
        </View>
      </View>
    </BaseDialog>
  );
});

/** What a cashier may have to type. */
const CertificateNumber = observer(function CertificateNumber({
  label,
  children,
}: {
  label: string;
  children: string;
}) {
  return (
    <View style={styles.number}>
      <AppText token="bodyText2" weight={700}>
        {label}
      </AppText>
      <AppText token="headline8" letterSpacing={1} aria-label={spokenDigits(children)}>
        {children}
      </AppText>
    </View>
  );
});

/** As bright as it gets while the certificate shows; elsewhere, other apps included, the phone has its own light. */
function useBrightScreen() {
  useEffect(() => {
    const follow = (state: AppStateStatus) =>
      state === 'active' ? screenBrightness.raise() : screenBrightness.restore();
    follow('active');
    const subscription = AppState.addEventListener('change', follow);
    return () => {
      subscription.remove();
      screenBrightness.restore();
    };
  }, []);
}

const styles = StyleSheet.create({
  body: { gap: 16 },
  code: { gap: 8, alignItems: 'center' },
  picture: { alignSelf: 'stretch', height: 96 },
  bars: { flex: 1 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 16 },
  number: { alignItems: 'center' },
  terms: { gap: 4 },
});
