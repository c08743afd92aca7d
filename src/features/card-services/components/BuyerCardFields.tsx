import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CounterEditBox } from '@/components/fields/editBoxFamily';
import { withoutRepetition } from '@/components/frames/HeaderRow';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { showToolTip } from '@/components/tool-tips/showToolTip';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { AdditionalCardActivationController } from '../controllers/AdditionalCardActivationController';
import { type BuyerCard, fullNameOf } from '../data/activateCard';
import { activationTexts as texts } from '../texts/activationTexts';

interface BuyerCardFieldsProps {
  activation: AdditionalCardActivationController;
  onLater(): void;
  /** Where "later" leads is not the same everywhere. */
  laterLabel?: string;
  /** Of the rows, before their numbers. */
  rowTestID: string;
}

/** A row for each authorized buyer whose card waits, and the way out for those who have none of them at hand. */
export const BuyerCardFields = observer(function BuyerCardFields(props: BuyerCardFieldsProps) {
  const { activation, onLater, laterLabel, rowTestID } = props;
  const { buyersDescription, activateLater } = activation.place.texts;
  const { accent } = useDesignTheme().colors;
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <AppText token="bodyText1">
        {`${buyersDescription.trimEnd()} `}
        <TextLink aria-label={laterLabel} style={[styles.later, { color: accent }]} onPress={onLater}>
          {activateLater}
        </TextLink>
      </AppText>
      {activation.cards.map((card, index) => (
        <BuyerCardField key={card.authSeqNo} activation={activation} card={card} testID={`${rowTestID}${index}`} />
      ))}
    </View>
  );
});

interface BuyerCardFieldProps {
  activation: AdditionalCardActivationController;
  card: BuyerCard;
  testID: string;
}

const BuyerCardField = observer(function BuyerCardField({ activation, card, testID }: BuyerCardFieldProps) {
  const { form, change } = activation;
  const name = fullNameOf(card.name);
  const errorText = form.errors[card.authSeqNo];
  return (
    <View style={styles.row}>
      <OptionalReplayMask mask>
        <AppText role="heading" token="headline10" style={styles.name}>
          {name}
        </AppText>
      </OptionalReplayMask>
      <CounterEditBox
        label={texts.lastFourDigits.trim()}
        aria-label={`${name}. ${withCardName(texts.lastFourDigitsSpoken)}`}
        testID={testID}
        keyboard="number"
        formatters={lastFourDigits}
        value={form.values[card.authSeqNo] ?? ''}
        errorText={errorText}
        spokenError={`${name}. ${errorText}`}
        onChangeText={digits => change(card, digits)}
        toolTip={{
          'aria-label': withCardName(texts.lastFourDigitsToolTip),
          testID: 'last_digits_of_credit_card',
          onPress: () => showToolTip({ message: withCardName(texts.lastFourDigitsToolTip) }),
        }}
      />
    </View>
  );
});

const lastFourDigits = [acceptOnly(/\d/), limitLength(4)];

const withCardName = (text: string) =>
  withoutRepetition(ContentPlaceholders.fillPlainText(text), LocalStorageService.readClientCapabilities().clientName);

const styles = StyleSheet.create({
  later: { fontWeight: 700 },
  // Further from the one above than from its own field.
  row: { marginTop: 12 },
  // Like the label below it.
  name: { paddingHorizontal: 11 },
});
