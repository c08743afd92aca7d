import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { AnimationFileView } from '@/components/media/AnimationFileView';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { accountVantelOfferTexts } from '@/features/enrolments/accountVantelOfferTexts';
import { cardActivatedTexts as texts } from '../activationTexts';

export interface CardActivated {
  title: string;
  message: string;
  /** Payment protection that has come along. */
  protection?: { title: string; details: string };
  /** The card was not active before: fireworks. */
  isNews: boolean;
  wayOn: { label: string; spoken?: string };
  canActivateAnother: boolean;
}

type Choice = 'close' | 'goOn' | 'activateAnother';

/** Says which card is ready to use. */
export const showCardActivated = (news: CardActivated) =>
  showDialog<Choice>(answer => <CardActivatedDialog {...news} onAnswer={answer} />, {
    name: 'Card Activation Success Dialog',
    backAnswer: 'close',
  });

const CardActivatedDialog = observer(function CardActivatedDialog(
  props: CardActivated & { onAnswer(choice: Choice): void },
) {
  const { title, message, protection, isNews, wayOn, canActivateAnother, onAnswer } = props;
  return (
    <>
      <SuccessDialog
        testID="activateCardSuccessDialogScreen"
        title={title}
        picture={isNews ? <AnimationFileView source={texts.firework} fit="cover" style={styles.firework} /> : null}
        closeLabel={texts.close}
        closeTestID="activateCardSuccessDialogScreenCloseButton"
        onClose={() => onAnswer('close')}
        buttons={
          <>
            <PrimaryButton
              testID="activateCardSuccessDialogScreenLoginButton"
              aria-label={wayOn.spoken}
              onPress={() => onAnswer('goOn')}
            >
              {wayOn.label}
            </PrimaryButton>
            {canActivateAnother ? (
              <SecondaryButton
                testID="cardActivationSuccessPageSecondaryButton"
                aria-label={texts.activateAnotherSpoken}
                onPress={() => onAnswer('activateAnother')}
              >
                {texts.activateAnother}
              </SecondaryButton>
            ) : null}
          </>
        }
      >
        <OptionalReplayMask mask>
          <AppText token="bodyText1" style={styles.message}>
            {message}
          </AppText>
        </OptionalReplayMask>
        {protection ? (
          <View style={styles.protection}>
            <ImageSourceView source={accountVantelOfferTexts.logo} style={styles.logo} />
            <View style={styles.words}>
              <AppText token="bodyText1" weight={700}>
                {protection.title}
              </AppText>
              <AppText token="bodyText2">{protection.details}</AppText>
            </View>
          </View>
        ) : null}
      </SuccessDialog>
      {isNews ? <FallingConfetti source={texts.confetti} /> : null}
    </>
  );
});

const styles = StyleSheet.create({
  firework: { width: 155, height: 150 },
  message: { textAlign: 'center' },
  protection: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  logo: { width: 50, height: 50 },
  words: { flex: 1, gap: 4 },
});
