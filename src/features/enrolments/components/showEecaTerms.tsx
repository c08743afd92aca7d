import { observer } from 'mobx-react-lite';
import { showDialog } from '@/components/dialogs/showDialog';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { printPdf } from '@/platform/printPdf';
import { EecaController } from '../controllers/EecaController';
import { eecaTexts as texts } from '../eecaTexts';
import { EecaSheet } from './EecaSheet';

/** How people can keep the agreement. Before sign-in there is no address to which an e-mail could go. */
type Copy = 'email' | 'print';

/** Lets people read what they agree to when documents come to them electronically. */
export async function showEecaTerms(copy: Copy) {
  const eeca = new EecaController();
  await showDialog<'closed'>(close => <EecaTerms eeca={eeca} copy={copy} onClose={() => close('closed')} />, {
    name: 'EECA Terms',
    backAnswer: 'closed',
  });
  eeca.moveNoticeToPage();
}

const EecaTerms = observer(function EecaTerms(props: { eeca: EecaController; copy: Copy; onClose(): void }) {
  const { eeca, copy, onClose } = props;
  return (
    <EecaSheet
      eeca={eeca}
      title={texts.title}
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
