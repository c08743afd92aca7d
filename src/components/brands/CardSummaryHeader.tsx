import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { pageTexts, spokenText } from '@/content/pageTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { spokenDigits } from '@/core/util/formatting/speech';
import { AppText } from '@/design-system/text/AppText';
import { WhiteCard } from '../frames/WhiteCard';
import { CardPicture } from './CardPicture';

const texts = pageTexts('cardAlertsManage', {
  endingWith: spokenText('account-alerts-card-ending-with-accessible-text', 'Card ending with'),
});

/** Which of the account's cards a page is about. */
export const CardSummaryHeader = observer(function CardSummaryHeader({ lastDigits }: { lastDigits: string }) {
  const { clientName, clientCardName } = LocalStorageService.readClientCapabilities();
  const cardName = clientCardName.replaceAll('Credit Card', '');
  const names = cardName.startsWith(clientName) ? cardName : `${clientName}\n${cardName}`;
  return (
    <WhiteCard style={styles.header}>
      <CardPicture width={50} />
      <AppText
        token="bodyText2"
        aria-label={`${names} ${texts.endingWith} ${spokenDigits(lastDigits)}`}
        style={styles.names}
      >
        {`${names}•${lastDigits}`}
      </AppText>
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: 14 },
  names: { flexShrink: 1 },
});
