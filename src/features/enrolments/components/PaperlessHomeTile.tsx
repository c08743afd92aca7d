/*
 * Invites people to switch to paperless statements. A client capability read from local storage
 * decides whether the tile speaks of a fee for paper, and the button reports the start of the
 * enrolment before opening it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { HomeTile } from '@/components/frames/HomeTile';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { PaperlessRoutes } from '@/navigation/destinations/PaperlessRoutes';
import { paperlessFeeTileTexts as feeTexts, paperlessTileTexts as texts } from '../texts/paperlessTexts';

/** For those whose statements come by mail. */
export const PaperlessHomeTile = observer(function PaperlessHomeTile() {
  const { primary } = useDesignTheme().colors;
  // Switches heading and body together: when it is set, the fee title comes with `feeInfo`, which
  // is HTML; otherwise the plain title comes with `info` as ordinary text.
  const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
  return (
    <HomeTile>
      <View style={styles.head}>
        <DesignIcon icon="paperless" size={32} color={primary} />
        <AppText role="heading" token="headline7" letterSpacing={0} style={styles.title}>
          {enablePaperStatementFee ? feeTexts.title : texts.title}
        </AppText>
      </View>
      {enablePaperStatementFee ? (
        <DesignHtmlText html={texts.feeInfo} token="bodyText1" hasMargins />
      ) : (
        <AppText token="bodyText1">{texts.info}</AppText>
      )}
      <SecondaryButton testID="dashboardPaperlessEnrollButton" onPress={openPaperless}>
        {texts.enroll}
      </SecondaryButton>
    </HomeTile>
  );
});

/**
 * Tracking is called first, so the start is reported even if opening the page does not succeed.
 * The navigation result is not awaited.
 */
function openPaperless() {
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Paperless Enrollment Started', { loggedIn: true });
  void PaperlessRoutes.open();
}

/**
 * The title fills the row beside the 32-point icon, so a longer fee heading can wrap.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  title: { flex: 1 },
});
