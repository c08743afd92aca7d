import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNotice } from '@/components/alerts/PageNotice';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { StepIndicator } from '@/components/indicators/StepIndicator';
import { fillHtml } from '@/content/placeholders/fillValues';
import { stripHtml } from '@/core/util/formatting/html';
import { spokenDigits } from '@/core/util/formatting/speech';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { areBuyersCardsReplaced } from '../controllers/replacementRules';
import { trackReplaceCard } from '../controllers/trackReplaceCard';
import { type CardOnTheWay, ReplaceTrackerSteps } from '../data/replaceCards';
import { replaceCardTrackerTexts as texts, trackerStepTexts } from '../texts/replaceCardTexts';
import { ShippingInfo } from './ShippingInfo';

const steps = Object.keys(ReplaceTrackerSteps) as ReplaceTrackerSteps[];

/** One new card between its order and the door. */
export const CardTracker = observer(function CardTracker({ card }: { card: CardOnTheWay }) {
  const { cardReplacementInfo: tracking } = card;
  const { deliveryStatus, trackingNumber } = tracking;
  const { gap } = usePageSpace();
  const track = useLatestCallback(() =>
    trackReplaceCard('Replace Card – Replacement Status', { card, step: deliveryStatus }),
  );
  useEffect(() => track(), [track]);

  return (
    <View style={{ gap }}>
      <StepIndicator labels={steps.map(step => trackerStepTexts[step])} currentStep={steps.indexOf(deliveryStatus)} />
      <View style={styles.news}>
        <AppText testID="replaceCardTrackerCardOnTheWay" token="headline9">
          {areBuyersCardsReplaced() ? texts.allCardsOnTheWay : texts.cardOnTheWay}
        </AppText>
        <DesignHtmlText
          testID="replaceCardTrackerDigitalUseOrDeactivated"
          token="bodyText1"
          html={fillReplaceCardPlaceholders(texts.deactivated)}
        />
      </View>
      {trackingNumber ? null : <PageNotice>{texts.trackingSoon}</PageNotice>}
      <WhiteCard>
        {trackingNumber ? (
          <Digits template={texts.trackingNumber} name="trackingNumber" digits={trackingNumber} />
        ) : null}
        <Digits template={texts.newDigits} name="lastFour" digits={card.lastFourDigitsOfAccountId} start="..." />
      </WhiteCard>
      <ShippingInfo address={tracking.address} tracking={tracking} />
    </View>
  );
});

interface DigitsProps {
  template: string;
  /** Of the placeholder. */
  name: string;
  digits: string;
  /** Stands before them. */
  start?: string;
}

const Digits = observer(function Digits({ template, name, digits, start = '' }: DigitsProps) {
  return (
    <DesignHtmlText
      token="bodyText1"
      html={fillHtml(template, { [name]: start + digits })}
      aria-label={stripHtml(fillHtml(template, { [name]: ` ${spokenDigits(digits)}` }))}
    />
  );
});

const styles = StyleSheet.create({ news: { gap: 4 } });
