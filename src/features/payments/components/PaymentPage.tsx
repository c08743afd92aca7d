import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AccountHeaderBanner } from '@/components/frames/AccountHeaderBanner';
import { PageFrame, type PageFrameProps } from '@/components/frames/PageFrame';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { type ImageSource, image, pageTexts } from '@/content/pageTexts';
import type { Fetched } from '@/core/network/Fetched';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { screenSize } from '@/design-system/scaling/screenSize';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

const grounds = pageTexts('billpayPaymentInfoPage', {
  paymentScreenUnifiedBackground: image(
    'payment-screen-unified-background',
    'assets/images/ui_images/bg_payments_info.png',
  ),
  paymentScreenNonUnifiedBackground: image(
    'payment-screen-non-unified-background',
    'assets/images/ui_images/dashBoardBG.png',
  ),
});

interface PaymentPageProps extends Omit<PageFrameProps, 'header' | 'background'> {
  onBack?(): void;
  /** The bank's picture behind the head of the page, if it has one. */
  band?: ImageSource;
  /** The rest of the page waits for it, and lets people try again after a failure. */
  needs?: Fetched<unknown>;
}

/** What payment pages lie on. */
export const usePaymentBackground = () =>
  grounds[
    useDesignTheme().usesUnifiedBranding ? 'paymentScreenUnifiedBackground' : 'paymentScreenNonUnifiedBackground'
  ];

/** The frame of the payment pages: whose card it is, and below it what there is to do. */
export const PaymentPage = observer(function PaymentPage(props: PaymentPageProps) {
  const { onBack, band, needs, children, ...frame } = props;
  const { top, left } = usePageSpace();
  const background = usePaymentBackground();
  const header = (
    <View>
      {band ? (
        <View style={[styles.band, { top: -top, left: -left, width: screenSize.width }]}>
          <RemotePicture url={band.url} fit="fill">
            {null}
          </RemotePicture>
        </View>
      ) : null}
      <AccountHeaderBanner onBack={onBack} />
    </View>
  );
  return (
    <PageFrame {...frame} background={background} header={header}>
      {needs && needs.value === undefined ? <FetchedPart of={needs}>{() => null}</FetchedPart> : children}
    </PageFrame>
  );
});

const styles = StyleSheet.create({ band: { position: 'absolute', height: 310 } });
