/*
 * Lists the newest few transactions under a heading, with a button to the full page below. The
 * repository supplies the list, which is cut to the limit and then grouped into rows by the
 * transactions feature. Only the rows wait for the data: heading and button stand outside the
 * fetched part and can be used while it loads or after it failed. A press on the button is
 * tracked, opens the page and clears a banner.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { controllerOf, useController } from '@/core/scopes/useController';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { groupTransactions, TransactionListRow } from '@/features/transactions/components/TransactionListRow';
import { TransactionsRepository } from '@/features/transactions/data/transactions';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import { recentTransactionsTexts as texts } from '../texts/homeTexts';

/**
 * Used twice: to cut the list and to tell the grouping whether fewer than this many exist. Three
 * transactions pass true, five or more pass false. The cut takes the front of the list, so it
 * relies on the repository's order.
 */
const shownCount = 5;

/** The latest transactions, and the way to the others. */
export const RecentTransactions = observer(function RecentTransactions() {
  // The side margin of the rows is 14 less the page's own space. For a page space of 20 that is
  // -6, which lets the rows reach 6 beyond the heading on both sides.
  return (
    <View style={styles.section}>
      <AppText role="heading" testID="recentTransactionsTitle" token="headline7" letterSpacing={0}>
        {texts.title}
      </AppText>
      {/* With their own room, the texts of the rows stand below those of the page. */}
      <View style={{ marginHorizontal: 14 - usePageSpace().side }}>
        <FetchedPart of={useController(TransactionsRepository)}>
          {({ transactions }) =>
            groupTransactions(transactions.slice(0, shownCount), transactions.length < shownCount).map(
              (item, index) => <TransactionListRow key={index} item={item} />,
            )
          }
        </FetchedPart>
      </View>
      <SecondaryButton
        testID="reviewTransactionsStatements1"
        aria-label={texts.transactionsAndStatementsAccessibility}
        onPress={openTransactions}
      >
        {texts.transactionsAndStatements}
      </SecondaryButton>
    </View>
  );
});

function openTransactions() {
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'Transactions & Statements CTA', { loggedIn: true });
  // Not awaited, so the banner is removed without waiting for the navigation to finish.
  void HomeRoutes.pushTransactionsAndStatements();
  controllerOf(AlertBannerManager).removeFirstDismissible();
}

const styles = StyleSheet.create({
  section: { gap: 16 },
});
