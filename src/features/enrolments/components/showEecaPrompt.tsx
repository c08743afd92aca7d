import { observer } from 'mobx-react-lite';
import { ConsentCheckRow } from '@/components/consent/ConsentCheckRow';
import { Form } from '@/components/fields/Form';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import type { EecaController, EecaPromptResult } from '../controllers/EecaController';
import { trackEeca } from '../controllers/trackPrompts';
import { eecaTexts, eecaPromptTexts as texts } from '../texts/eecaTexts';
import { EecaSheet } from './EecaSheet';
import { showWithEeca } from './showWithEeca';

/** Asks people to accept the updated agreement. The system's back leaves it for the next sign-in. */
export const showEecaPrompt = () =>
  showWithEeca<EecaPromptResult>('EECA Updated Terms', (eeca, onAnswer) => (
    <EecaUpdatedTermsPrompt eeca={eeca} onAnswer={onAnswer} />
  ));

interface EecaUpdatedTermsPromptProps {
  eeca: EecaController;
  onAnswer(result: EecaPromptResult | 'closed'): void;
}

const EecaUpdatedTermsPrompt = observer(function EecaUpdatedTermsPrompt(props: EecaUpdatedTermsPromptProps) {
  const { eeca, onAnswer } = props;
  const { form } = eeca;
  const respond = async (answer: 'Y' | 'R', trackedAs?: string) => {
    if (trackedAs) trackEeca(trackedAs);
    const result = await eeca.respondToTerms(answer);
    if (result) onAnswer(result);
  };
  const email = () => {
    trackEeca('Updated EECA Prompt Email Terms Link');
    return eeca.email();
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
            errorText={form.errors.isAgreed}
            onChange={isAgreed => form.change({ isAgreed })}
          />
          <PrimaryButton
            testID="eecaAcceptTermContinueButton"
            aria-label={texts.acceptAccessibility}
            onPress={() => respond('Y', 'Updated EECA Prompt Accept Terms Link')}
          >
            {texts.accept}
          </PrimaryButton>
          <SecondaryButton
            testID="eecaRemindMeLaterButton"
            aria-label={texts.remindLaterAccessibility}
            onPress={() => respond('R', 'Updated EECA Prompt Remind Later Link')}
          >
            {texts.remindLater}
          </SecondaryButton>
          <TertiaryButton
            size="small"
            testID="eecaEmailTermsButton"
            aria-label={eecaTexts.emailAccessibility}
            onPress={email}
          >
            {eecaTexts.email}
          </TertiaryButton>
        </Form>
      }
    />
  );
});
