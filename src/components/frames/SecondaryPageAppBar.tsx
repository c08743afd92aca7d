import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { spokenDigits } from '@/core/util/formatting/speech';
import { AppText } from '@/design-system/text/AppText';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';
import { HeaderRow } from './HeaderRow';

interface SecondaryPageAppBarProps {
  /** Whose card it is, as `accountLineParts` reads it. */
  title: string;
  onBack(): void;
}

/** The way back, and beside it the card that the page is about. Give it to a page frame as its header. */
export const SecondaryPageAppBar = observer(function SecondaryPageAppBar({ title, onBack }: SecondaryPageAppBarProps) {
  const { clientName, cardName, lastDigits } = accountLineParts(title);
  return (
    <HeaderRow onBack={onBack}>
      <AppText token="bodyText2" style={styles.centred}>
        {clientName}
      </AppText>
      <View style={styles.card}>
        <AppText token="bodyText2" numberOfLines={1} style={styles.cardName}>
          {cardName}
        </AppText>
        {lastDigits ? (
          <OptionalReplayMask mask>
            <AppText token="bodyText2" testID="lastFourDigitsOfCard" aria-label={` ${spokenDigits(lastDigits)}`}>
              {` •${lastDigits}`}
            </AppText>
          </OptionalReplayMask>
        ) : null}
      </View>
    </HeaderRow>
  );
});

/**
 * Takes apart the line in which the app keeps whose card is on show: "Harbor Home", a line break,
 * "Harbor Home Card •1234".
 */
export function accountLineParts(line: string) {
  const [clientName, cardLine = ''] = line.split('\n');
  const [, cardName = cardLine, lastDigits = ''] = /^(.*) •(.*)$/.exec(cardLine) ?? [];
  return { clientName, cardName, lastDigits };
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  card: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
  cardName: { flexShrink: 1 },
});
