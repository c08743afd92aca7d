/*
 * Shows the licence agreement's HTML in a card that scrolls by itself, and hands taps on its links
 * to ExternalLinkLauncher.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { EdgeFadeScrollWrapper } from '@/components/lists/EdgeFadeScrollWrapper';
import { eulaHtmlUnescaped } from '@/content/legalTexts';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';

/** The licence agreement in a box of its own. */
export const AgreementBox = observer(function AgreementBox() {
  // The set height gives the long text something to scroll within. Android needs
  // nestedScrollEnabled for that when the surrounding page scrolls too.
  return (
    <WhiteCard style={[styles.box, { height: DesignSizeScaling.scaledHeight(275) }]}>
      <EdgeFadeScrollWrapper nestedScrollEnabled contentContainerStyle={styles.text}>
        <DesignHtmlText
          html={eulaHtmlUnescaped()}
          token="bodyText2"
          hasMargins
          onLinkTap={ExternalLinkLauncher.openLink}
        />
      </EdgeFadeScrollWrapper>
    </WhiteCard>
  );
});

/**
 * The padding sits on the scrolled content, so text runs up to the card's edges and is clipped
 * there.
 */
const styles = StyleSheet.create({
  box: { padding: 0, overflow: 'hidden' },
  text: { padding: 20, paddingRight: 24 },
});
