import { observer } from 'mobx-react-lite';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { showDialog } from '@/components/dialogs/showDialog';
import { Form } from '@/components/fields/Form';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { EecaController, type EecaPromptResult } from '../controllers/EecaController';
import { eecaTexts, eecaPromptTexts as texts } from '../eecaTexts';
import { EecaSheet } from './EecaSheet';

/** Asks people to accept the updated agreement. The system's back leaves it for the next sign-in. */
export async function showEecaPrompt(): Promise<EecaPromptResult | undefined> {
  const eeca = new EecaController();
  const result = await showDialog<EecaPromptResult | 'closed'>(
    close => <EecaUpdatedTermsPrompt eeca={eeca} onAnswer={close} />,
    { name: 'EECA Updated Terms', backAnswer: 'closed' },
  );
  eeca.moveNoticeToPage();
  return result === 'closed' ? undefined : result;
}

interface EecaUpdatedTermsPromptProps {
  eeca: EecaController;
  onAnswer(result: EecaPromptResult): void;
}

const EecaUpdatedTermsPrompt = observer(function EecaUpdatedTermsPrompt(props: EecaUpdatedTermsPromptProps) {
  const { eeca, onAnswer } = props;
  const { form } = eeca;
  const respond = async (answer: 'Y' | 'R') => {
    const result = await eeca.respondToTerms(answer);
    if (result) onAnswer(result);
  };
  return (
    <EecaSheet
      eeca={eeca}
      title={texts.title}
      closeLabel={texts.close}
      closeTestID="eecaPromptCloseButton"
      onClose={() => respond('R')}
      buttons={
        <Form refusals={form.refusals}>
          <ConsentCheckRow
            testID="eecaPromptCheckboxKey"
            label={texts.consent}
            isChecked={form.values.isAgreed}
            isMissed={!!form.errors.isAgreed}
            errorText={form.errors.isAgreed}
            onChange={isAgreed => form.change({ isAgreed })}
          />
          <PrimaryButton
            testID="eecaAcceptTermContinueButton"
            aria-label={texts.acceptAccessibility}
            onPress={() => respond('Y')}
          >
            {texts.accept}
          </PrimaryButton>
          <SecondaryButton
            testID="eecaRemindMeLaterButton"
            aria-label={texts.remindLaterAccessibility}
            onPress={() => respond('R')}
          >
            {texts.remindLater}
          </SecondaryButton>
          <TertiaryButton
            size="small"
            testID="eecaEmailTermsButton"
            aria-label={eecaTexts.emailAccessibility}
            onPress={eeca.email}
          >
            {eecaTexts.email}
          </TertiaryButton>
        </Form>
      }
    />
  );
});
