import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { router } from '@/navigation/Router';
import { BalanceTransferHeader } from '../components/BalanceTransferHeader';
import { BalanceTransferHistoryButton } from '../components/BalanceTransferHistoryButton';
import { NoBalanceTransferOffer } from '../components/NoBalanceTransferOffer';
import { BalanceTransferController } from '../controllers/BalanceTransferController';
import { fillOffer, fillOfferHtml } from '../controllers/fillOffer';
import type { BalanceTransferOffer } from '../data/balanceTransferOffers';
import { balanceTransferTexts, offerTexts as texts } from '../texts/balanceTransferTexts';

/** What a transfer saves and costs, until when it is offered, and the way to it. */
export const BalanceTransferOfferPage = observer(function BalanceTransferOfferPage() {
  const { offers } = useController(BalanceTransferController);
  useTrackedPage('Balance Transfer Home', { loggedIn: true });
  return (
    <SettingsBackgroundPage title={balanceTransferTexts.title} onBack={() => router.pop()}>
      <FetchedPart of={offers}>
        {([offer]) => (offer ? <Offer offer={offer} /> : <NoBalanceTransferOffer />)}
      </FetchedPart>
    </SettingsBackgroundPage>
  );
});

const Offer = observer(function Offer({ offer }: { offer: BalanceTransferOffer }) {
  const hasRoom = offer.maxTransferAmount >= offer.minTransferAmount;
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <BalanceTransferHeader />
      <WhiteCard style={styles.card}>
        <AppText token="headline9">{fillOffer(texts.save, offer)}</AppText>
        <AcceptBy>{fillOffer(texts.acceptBy, offer)}</AcceptBy>
      </WhiteCard>
      <DesignHtmlText html={fillOfferHtml(texts.disclosure, offer)} token="bodyText1" hasMargins />
      <TwoButtonColumn>
        {hasRoom ? (
          <PrimaryButton size="large" testID="transferBalanceButton" onPress={() => start(offer)}>
            {texts.start}
          </PrimaryButton>
        ) : null}
        <BalanceTransferHistoryButton />
      </TwoButtonColumn>
    </View>
  );
});

const AcceptBy = observer(function AcceptBy({ children }: { children: string }) {
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.day}>
      <DesignIcon icon="calendar" size={24} color={primary} />
      <AppText token="bodyText1" style={styles.words}>
        {children}
      </AppText>
    </View>
  );
});

function start(offer: BalanceTransferOffer) {
  AdobeAnalyticsServices.adobeTrackAction('Balance Transfer Home', 'Balance Transfer Start', { loggedIn: true });
  if (!refuseDuringCardUpgrade()) void BalanceTransferRoutes.pushProcess({ offer });
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
});
