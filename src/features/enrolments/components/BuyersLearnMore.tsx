/*
 * Offers a link that opens a sheet of advice on authorized buyers. The sheet's message has its
 * placeholders filled at each press, and the result is not used, since the sheet is only there to
 * be read.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { InlineLinkWithIcon } from '@/design-system/buttons/InlineLinkWithIcon';
import { authorizedBuyerTexts, buyersLearnMoreTexts as texts } from '../texts/authorizedBuyerTexts';

/** Leads to what everybody should know who lets others buy on their account. */
export const BuyersLearnMore = observer(function BuyersLearnMore() {
  return (
    <View style={styles.atStart}>
      <InlineLinkWithIcon
        testID="authBuyerLearnMoreLink"
        aria-label={authorizedBuyerTexts.learnMoreAccessibility}
        onPress={showAuthorizedBuyersLearnMore}
      >
        {authorizedBuyerTexts.learnMore}
      </InlineLinkWithIcon>
    </View>
  );
});

/**
 * 'close' is the sole answer type, so the button and the closing control end the same way.
 */
const showAuthorizedBuyersLearnMore = () =>
  showAlertCard<'close'>(
    {
      type: 'wideSheet',
      title: texts.title,
      message: ContentPlaceholders.fill(texts.message),
      buttons: [{ answer: 'close', label: texts.close, spoken: texts.closeAccessibility, testID: 'authBuyerDelete' }],
      closeAnswer: 'close',
      closeLabel: texts.closeAccessibility,
      // A link tapped inside the message answers 'close' as well, whatever its target.
      linkAnswer: () => 'close',
    },
    { name: 'Authorized Buyers Learn More Dialog' },
  );

/**
 * In a row, the link is only as wide as its content, so the empty space beside it does not react
 * to presses.
 */
const styles = StyleSheet.create({ atStart: { flexDirection: 'row' } });
