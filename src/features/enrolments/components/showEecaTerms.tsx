import { observer } from 'mobx-react-lite';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { printPdf } from '@/platform/printPdf';
import type { EecaController } from '../controllers/EecaController';
import { eecaTexts as texts } from '../texts/eecaTexts';
import { EecaSheet } from './EecaSheet';
import { showWithEeca } from './showWithEeca';

/** How people can keep the agreement. Before sign-in there is no address to which an e-mail could go. */
type Copy = 'email' | 'print';

/** Lets people read what they agree to when documents come to them electronically. */
export const showEecaTerms = (copy: Copy) =>
  showWithEeca('EECA Terms', (eeca, onAnswer) => (
    <EecaTerms eeca={eeca} copy={copy} onClose={() => onAnswer('closed')} />
  ));

const EecaTerms = observer(function EecaTerms(props: { eeca: EecaController; copy: Copy; onClose(): void }) {
  const { eeca, copy, onClose } = props;
  return (
    <EecaSheet
      eeca={eeca}
      title={texts.title}
      closesOutside
      onClose={onClose}
      buttons={
        copy === 'email' ? (
          <TertiaryButton testID="eecaEmailTermsButton" aria-label={texts.emailAccessibility} onPress={eeca.email}>
            {texts.email}
          </TertiaryButton>
        ) : (
          <TertiaryButton testID="eecaPrintCTAKey" aria-label={texts.printAccessibility} onPress={print}>
            {texts.print}
          </TertiaryButton>
        )
      }
    />
  );
});

const print = () => printPdf(ContentPlaceholders.fill(texts.agreement));
