import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { LinkContext } from '@/design-system/html/LinkContext';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { offersTexts as texts } from '../texts/rewardsTexts';
import { PageSection } from './PageSection';

/** What the card network offers besides. */
export const FeaturedOffers = observer(function FeaturedOffers() {
  const followLink = useContext(LinkContext);
  return (
    <PageSection title={texts.title}>
      <WhiteCard style={styles.card}>
        <ImageSourceView source={texts.picture} fit="cover" style={styles.dots} />
        <View style={[styles.disc, { backgroundColor: useDesignTheme().colors.primary }]}>
          <DesignIcon icon="gift" size={26} color={colors.white} />
        </View>
        <View style={styles.words}>
          <AppText role="heading" token="subtitle2">
            {texts.expectTheBest}
          </AppText>
          <AppText token="bodyText2">{texts.description}</AppText>
          {texts.exploreLink ? (
            <View style={styles.button}>
              <SecondaryButton
                size="small"
                testID="cardPartnerKey"
                aria-label={texts.spokenExplore}
                onPress={() => followLink(texts.exploreLink)}
              >
                {texts.explore}
              </SecondaryButton>
            </View>
          ) : null}
        </View>
      </WhiteCard>
    </PageSection>
  );
});

const styles = StyleSheet.create({
  // Texts lie on them.
  dots: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  card: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 8 },
  button: { flexDirection: 'row' },
});
