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
import { offersTexts as texts } from '../rewardsTexts';

/** What the card network offers besides. */
export const FeaturedOffers = observer(function FeaturedOffers() {
  const followLink = useContext(LinkContext);
  return (
    <View style={styles.section}>
      <AppText role="heading" token="headline9">
        {texts.title}
      </AppText>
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
            <SecondaryButton
              size="small"
              testID="cardPartnerKey"
              aria-label={texts.spokenExplore}
              onPress={() => followLink(texts.exploreLink)}
            >
              {texts.explore}
            </SecondaryButton>
          ) : null}
        </View>
      </WhiteCard>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 16 },
  // Texts lie on them.
  dots: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  card: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  disc: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 8, alignItems: 'flex-start' },
});
