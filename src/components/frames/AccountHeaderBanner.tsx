import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { html, pageTexts } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { stripHtml } from '@/core/util/formatting/html';
import { spokenDigits } from '@/core/util/formatting/speech';
import { AppText } from '@/design-system/text/AppText';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';
import { HeaderRow, type HeaderRowProps, withoutRepetition } from './HeaderRow';

const texts = pageTexts('secureHomePage', {
  /** The link stands for the last digits of the card. */
  clientAndUserDetailHeaders: html(
    'client-and-user-detail-headers',
    '<p>{{clientName}} {{clientCardName}} <a href="/lastfourdigit">{{maskedLastFourDigit}}</a></p>',
  ),
});

/**
 * The head of a signed-in page: the way back, and beside it whose card it is about. Give it to a page frame as its
 * header.
 */
export const AccountHeaderBanner = observer(function AccountHeaderBanner(props: Omit<HeaderRowProps, 'children'>) {
  const { clientName } = LocalStorageService.readClientCapabilities();
  const lastDigits = useController(SharedDataRepository).value?.accountNoEndingIn;
  const [words] = texts.clientAndUserDetailHeaders.split(/<a\b/i);
  const name = stripHtml(ContentPlaceholders.fillPlainText(words)).trim();
  return (
    <HeaderRow {...props}>
      <View style={styles.card}>
        <AppText token="bodyText2" style={styles.name}>
          {withoutRepetition(name, clientName)}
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

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  name: { flexShrink: 1, textAlign: 'center' },
});
