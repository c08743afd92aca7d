import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import type { AccountVantelType } from '@/core/models/ClientCapabilities';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { accountVantelOfferTexts as texts } from '../texts/accountVantelOfferTexts';
import { accountVantelEnrollDescription, fillAccountVantelType } from '../texts/accountVantelTexts';

interface AccountVantelOffer {
  type: AccountVantelType;
  /** How texts name that kind. */
  label: string;
  /** A tap beside the sheet closes it, too. */
  closesOutside?: boolean;
}

type Answer = 'learnMore' | 'cancel';

/** Says in short what payment protection is, for those who may have it. */
export const showAccountVantelOffer = (offer: AccountVantelOffer) =>
  showDialog<Answer>(answer => <AccountVantelInfoDialog {...offer} onAnswer={answer} />, {
    name: 'Account Vantel Offer',
    backAnswer: 'cancel',
  });

const AccountVantelInfoDialog = observer(function AccountVantelInfoDialog(
  props: AccountVantelOffer & { onAnswer(answer: Answer): void },
) {
  const { type, label, closesOutside, onAnswer } = props;
  return (
    <BaseDialog
      type="wideSheet"
      title={fillAccountVantelType(texts.title, label)}
      closeLabel={texts.close}
      closesOutside={closesOutside}
      onClose={() => onAnswer('cancel')}
      buttons={
        <>
          <PrimaryButton aria-label={texts.learnMoreAccessibility} onPress={() => onAnswer('learnMore')}>
            {texts.learnMore}
          </PrimaryButton>
          <SecondaryButton aria-label={texts.spokenCancel} onPress={() => onAnswer('cancel')}>
            {texts.cancel}
          </SecondaryButton>
        </>
      }
    >
      <View style={styles.row}>
        <ImageSourceView source={texts.logo} style={styles.logo} />
        <AppText token="bodyText1" style={styles.words}>
          {accountVantelEnrollDescription(type)}
        </AppText>
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  logo: { width: 64, height: 64 },
  words: { flex: 1 },
});
