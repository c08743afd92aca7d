import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatDollars } from '@/core/util/formatting/money';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { openCertificate } from '../controllers/openCertificate';
import type { RewardCertificate } from '../data/rewardCertificates';
import { certificatesTexts as texts } from '../texts/certificateTexts';
import { CertificateDate } from './CertificateDate';

interface CertificateTicketProps {
  certificate: RewardCertificate;
  index: number;
}

/** A certificate that can be used, with the way to its bar code. */
export const CertificateTicket = observer(function CertificateTicket({ certificate, index }: CertificateTicketProps) {
  const theme = useDesignTheme();
  const { header, primary } = theme.colors;
  const { rewardAmt, fulfillDate, expireDate } = certificate;
  return (
    <View
      role="listitem"
      testID={`certificateItemWidget_${index}`}
      style={[styles.ticket, { borderRadius: DesignSizeScaling.scaledRadius20, backgroundColor: header }]}
    >
      <View style={styles.stub}>
        <ImageSourceView source={texts.picture} fit="cover" tint={colors.trackGrey} style={styles.guilloche} />
        <DesignIcon icon="certificate" size={40} color={primary} />
      </View>
      <DesignThemeContext value={themeOnPage('brand', theme)}>
        <View style={styles.words}>
          <View>
            <AppText token="headline7" letterSpacing={0}>{`${formatDollars(rewardAmt ?? 0)} ${texts.reward}`}</AppText>
            <AppText token="bodyText2">{texts.redeemInStore}</AppText>
          </View>
          <View>
            <CertificateDate label={texts.earned} day={fulfillDate} />
            <CertificateDate label={texts.expires} day={expireDate} />
          </View>
          <SecondaryButton
            size="mediumSmall"
            testID={`certificateItemWidgetButton_${index}`}
            aria-label={texts.accessAccessibility}
            onPress={() => openCertificate(certificate)}
          >
            {texts.access}
          </SecondaryButton>
        </View>
      </DesignThemeContext>
    </View>
  );
});

const styles = StyleSheet.create({
  ticket: { flexDirection: 'row', overflow: 'hidden', boxShadow: '0 8px 20px rgba(19, 41, 75, 0.12)' },
  stub: { width: 84, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  guilloche: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 60, opacity: 0.5 },
  words: { flex: 1, gap: 10, padding: 16 },
});
