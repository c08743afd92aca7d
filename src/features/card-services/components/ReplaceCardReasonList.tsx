import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PageNotice } from '@/components/alerts/PageNotice';
import { FormError } from '@/components/fields/FormError';
import { RadioRow } from '@/components/selectors/RadioRow';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { fillReplaceCardPlaceholders } from '../controllers/fillReplaceCardPlaceholders';
import { openLockOf } from '../controllers/openCardLock';
import type { ReplaceCardController } from '../controllers/ReplaceCardController';
import type { ReplaceCardEntry } from '../data/replaceCards';
import { reasonInfos, reasonTexts, replaceCardMainTexts as texts } from '../texts/replaceCardTexts';

const reasons = [
  { reason: 'lostAndStolen', testID: 'replaceCardMyCardWasLostReasonRadio' },
  { reason: 'damage', testID: 'replaceCardMyCardIsDamagedReasonRadio' },
  { reason: 'neverArrived', testID: 'replaceCardMyCardNeverArrivedReasonRadio' },
] as const;

interface ReplaceCardReasonListProps {
  card: ReplaceCardEntry;
  replacement: ReplaceCardController;
}

/** Asks what has happened to the card, and tells what that means for it. */
export const ReplaceCardReasonList = observer(function ReplaceCardReasonList(props: ReplaceCardReasonListProps) {
  const { card, replacement } = props;
  const { values, errors } = replacement.form;
  return (
    <View style={styles.block}>
      <AppText testID="replaceCardMainReasonsHeader" token="headline9">
        {texts.reasonsTitle}
      </AppText>
      <NamedGroup role="radiogroup" aria-label={texts.reasonsTitle}>
        {reasons.map(({ reason, testID }) => (
          <View key={reason}>
            <RadioRow
              testID={testID}
              aria-label={reasonTexts[reason]}
              isSelected={values.reason === reason}
              hasError={errors.reason !== undefined}
              onSelect={() => replacement.selectReason(reason)}
            >
              <AppText token="bodyText3" style={styles.words}>
                {reasonTexts[reason]}
              </AppText>
            </RadioRow>
            {values.reason === reason ? (
              <View style={styles.info}>
                <DesignHtmlText token="bodyText1" html={fillReplaceCardPlaceholders(reasonInfos[reason])} />
                {replacement.shouldOfferLock ? (
                  <LinkContext value={() => openLockOf(card.mdsAccountId)}>
                    <PageNotice>{card.cardLocked ? texts.alreadyLocked : texts.lockCard}</PageNotice>
                  </LinkContext>
                ) : null}
              </View>
            ) : null}
          </View>
        ))}
      </NamedGroup>
      <FormError>{errors.reason}</FormError>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 8 },
  words: { flex: 1 },
  info: { gap: 16, paddingBottom: 12 },
});
