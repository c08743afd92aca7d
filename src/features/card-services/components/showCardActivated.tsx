import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { AnimationFileView } from '@/components/media/AnimationFileView';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { AccountVantelEnrolledBlock } from '@/features/enrolments/components/AccountVantelEnrolledBlock';
import { cardActivatedTexts as texts } from '../texts/activationTexts';

export interface CardActivated {
  title: string;
  message: string;
  /** Names the kind of payment protection that has come along; most kinds have no name. */
  protectionLabel?: string;
  /** The card was not active before: fireworks. */
  isNews: boolean;
  wayOn: { label: string; spoken?: string };
  /** While cards of buyers wait. */
  anotherCard?: { label: string; spoken: string };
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
  const { title, message, protectionLabel, isNews, wayOn, anotherCard, onAnswer } = props;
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
            {anotherCard ? (
              <SecondaryButton
                testID="cardActivationSuccessPageSecondaryButton"
                aria-label={anotherCard.spoken}
                onPress={() => onAnswer('activateAnother')}
              >
                {anotherCard.label}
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
        {protectionLabel === undefined ? null : <AccountVantelEnrolledBlock label={protectionLabel} />}
      </SuccessDialog>
      {isNews ? <FallingConfetti source={texts.confetti} /> : null}
    </>
  );
});

const styles = StyleSheet.create({
  firework: { width: 155, height: 150 },
  message: { textAlign: 'center' },
});
