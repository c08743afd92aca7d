import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HomeTile } from '@/components/frames/HomeTile';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { openBalanceTransferOffer } from '../controllers/openBalanceTransferOffer';
import { homeTexts, balanceTransferTexts as texts } from '../texts/balanceTransferTexts';

/** Tells on the home what a balance transfer is, for those who have an offer. */
export const BalanceTransferHomeTile = observer(function BalanceTransferHomeTile() {
  const { usesUnifiedBranding, colors } = useDesignTheme();
  return (
    <HomeTile testID="balanceTransferHomeTile" style={styles.tile}>
      {usesUnifiedBranding ? (
        <View style={styles.picture}>
          <RemotePicture url={texts.tilePicture.url} fit="contain">
            {null}
          </RemotePicture>
        </View>
      ) : null}
      <View style={styles.head}>
        <DesignIcon icon="transfer" size={32} color={colors.primary} />
        <AppText role="heading" token="headline7" letterSpacing={0} style={styles.title}>
          {texts.title}
        </AppText>
      </View>
      <DesignHtmlText html={texts.description} token="bodyText1" />
      <SecondaryButton testID="balanceTransferTileLearnMoreButton" onPress={() => openBalanceTransferOffer()}>
        {homeTexts.learnMore.trim()}
      </SecondaryButton>
    </HomeTile>
  );
});

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, right: 0, width: 70, height: 70 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  title: { flex: 1 },
});
