import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { MoreDetails, RewardsBenefitSection } from '@/content/documents/RewardsContent';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { textStyle } from '@/design-system/text/textStyles';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { nameCardInHtml } from '../controllers/nameCard';
import { showMoreDetails } from '../controllers/showMoreDetails';
import { trackRewards } from '../controllers/trackRewards';
import { programTexts as texts } from '../texts/programTexts';

interface BenefitsSectionProps {
  benefits: readonly RewardsBenefitSection[];
  moreDetail: MoreDetails | null;
}

/** Benefits of one kind, as the bank's editors describe them. */
export const BenefitsSection = observer(function BenefitsSection({ benefits, moreDetail }: BenefitsSectionProps) {
  if (benefits.length === 0) return null;
  const title = benefits[0].section ?? '';
  return (
    <View style={styles.section}>
      {title ? (
        <AppText role="heading" token="headline9">
          {title}
        </AppText>
      ) : null}
      {benefits.map((benefit, index) => (
        <BenefitRow key={index} benefit={benefit} />
      ))}
      {moreDetail?.moreDetailsCTA ? (
        <TertiaryButton
          size="mediumSmall"
          testID="more_details_key"
          onPress={() => {
            trackRewards(`${title} More Details CTA`);
            showMoreDetails(moreDetail);
          }}
        >
          {moreDetail.moreDetailsCTA}
        </TertiaryButton>
      ) : null}
    </View>
  );
});

const BenefitRow = observer(function BenefitRow({ benefit }: { benefit: RewardsBenefitSection }) {
  const { header, headerHtml, benefitImage, desc, learnmore, learnmoreSemantic } = benefit;
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.row}>
      {/* Without a picture its room stays, so that the texts are in line. */}
      <View aria-hidden style={styles.picture}>
        {benefitImage ? (
          <RemotePicture url={EnvironmentEndpoints.contentBaseUrl + benefitImage}>{null}</RemotePicture>
        ) : null}
      </View>
      <View style={styles.words}>
        {headerHtml ? (
          <DesignHtmlText token="bodyText2" html={nameCardInHtml(headerHtml)} />
        ) : (
          <AppText role="heading" token="bodyText2" weight={700}>
            {header}
          </AppText>
        )}
        {desc ? (
          <DesignHtmlText testID="rewardsProgramBenefitHtml" token="bodyText2" html={nameCardInHtml(desc)} />
        ) : null}
        {learnmore ? (
          <TextLink
            testID="rewardslearnMore"
            aria-label={learnmoreSemantic || texts.learnMore}
            style={[textStyle('bodyText2'), { color: primary }]}
            onPress={() => ExternalLinkLauncher.openLink(learnmore)}
          >
            {texts.learnMore}
          </TextLink>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', gap: 14 },
  picture: { width: 70, height: 70 },
  words: { flex: 1, gap: 6 },
});
