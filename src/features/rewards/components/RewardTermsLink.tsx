import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { openRewardsTerms } from '@/features/settings/controllers/policies';
import { landingTexts } from '../rewardsTexts';

/** Leads to the terms of the programme. The words are too many for a button of small phones. */
export const RewardTermsLink = observer(function RewardTermsLink({ children }: { children: string }) {
  return (
    <TapArea
      testID="rewardTerms"
      aria-label={landingTexts.termsAccessibility}
      onPress={openRewardsTerms}
      style={styles.link}
    >
      <AppText token="bodyText2" weight={700} color={useDesignTheme().colors.accent} style={styles.words}>
        {children}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  words: { textAlign: 'center', textDecorationLine: 'underline' },
});
