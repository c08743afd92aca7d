import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { useController } from '@/core/scopes/useController';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { AlertBanner } from '../alerts/AlertBanner';
import { AlertBannerManager } from '../alerts/AlertBannerManager';
import { BrandHeaderRow } from './HeaderRow';
import { PageFrame } from './PageFrame';
import { PageScrollContext } from './PageScroll';
import { FrameWaveFoot } from './WaveFoot';

interface BeforeSignInPageProps {
  title: string;
  background: ImageSource;
  wave: ImageSource;
  onBack(): void;
  /** A `PrimaryButton` and a `SecondaryButton`. */
  buttons: ReactNode;
  /** Below them, such as the way to the policies. */
  link?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The frame of the pages for people who are not signed in: they get in for the first time, or again, or activate a card. */
export const BeforeSignInPage = observer(function BeforeSignInPage(props: BeforeSignInPageProps) {
  const { title, background, wave, onBack, buttons, link, testID, children } = props;
  return (
    <PageFrame
      testID={testID}
      background={background}
      header={
        <View style={styles.header}>
          <Banners />
          <BrandHeaderRow onBack={onBack} />
          <AppText role="heading" token="headline4" style={styles.title}>
            {title}
          </AppText>
        </View>
      }
      footer={
        <View style={styles.footer}>
          <TwoButtonColumn>
            {buttons}
            {link}
          </TwoButtonColumn>
          <FrameWaveFoot source={wave} />
        </View>
      }
    >
      {children}
    </PageFrame>
  );
});

/** They scroll with the page, and a new one takes it to the top, where they are seen. */
const Banners = observer(function Banners() {
  const { alerts, removeAlertsOfPage } = useController(AlertBannerManager);
  const [newest] = alerts;
  const pageScroll = useContext(PageScrollContext);
  // "Your password has been updated", said above the sign-in page, would seem to speak of the one that is chosen next.
  useEffect(() => removeAlertsOfPage('loginPage'), [removeAlertsOfPage]);
  useEffect(() => {
    if (newest) pageScroll?.toTop();
  }, [newest, pageScroll]);
  if (!newest) return null;
  return (
    <View style={styles.banners}>
      <AlertBanner />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: 20 },
  // They keep away from the edges by themselves.
  banners: { marginHorizontal: -16 },
  // Browsers know how to break it into lines of like length.
  title: { textWrap: 'balance' } as object,
  footer: { marginTop: 12 },
});
