import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { useController } from '@/core/scopes/useController';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { type Statement, StatementsRepository } from '../data/statements';
import { statementsTexts as texts } from '../texts/statementsTexts';
import { StatementYearGroup } from './StatementYearGroup';

/** The statements by year, below the head of the page. */
export const StatementsTab = observer(function StatementsTab() {
  return (
    <WhiteCard testID="statementsMainContainer" style={styles.card}>
      <AppText role="heading" token="headline6">
        {texts.statementPeriod}
      </AppText>
      <View>
        <AppText token="headline9">{texts.reviewOptions}</AppText>
        <DesignHtmlText
          testID="statementsReviewOptionsDescriptionHtml"
          token="bodyText1"
          html={ContentPlaceholders.fill(texts.reviewOptionsDescription)}
        />
      </View>
      <FetchedPart of={useController(StatementsRepository)}>
        {statements =>
          statements.length > 0 ? (
            <StatementYears statements={statements} />
          ) : (
            <AppText token="bodyText2" style={styles.none}>
              {texts.noStatements}
            </AppText>
          )
        }
      </FetchedPart>
    </WhiteCard>
  );
});

const StatementYears = observer(function StatementYears({ statements }: { statements: readonly Statement[] }) {
  const yearOf = ({ statementDate }: Statement) => statementDate.slice(0, 4);
  const years = new Set(statements.map(yearOf));
  return (
    <NamedGroup aria-label={`List of ${statements.length} items`} style={styles.years}>
      {Array.from(years, year => (
        <StatementYearGroup key={year} year={year} statements={statements.filter(one => yearOf(one) === year)} />
      ))}
    </NamedGroup>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 30, gap: 16, overflow: 'hidden' },
  years: { marginHorizontal: -20, marginBottom: -20 },
  none: { textAlign: 'center', paddingVertical: 24 },
});
