import { observer } from 'mobx-react-lite';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { globalLegalDocumentHtml } from '@/content/legalTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';

/** Lets people read what they agree to when documents come to them by e-mail. */
export const showEecaTerms = (title: string) =>
  showDialog<'close'>(answer => <EecaTerms title={title} onClose={() => answer('close')} />, { backAnswer: 'close' });

const EecaTerms = observer(function EecaTerms(props: { title: string; onClose(): void }) {
  return (
    <BaseDialog type="wideSheet" {...props}>
      <DesignHtmlText html={ContentPlaceholders.fill(globalLegalDocumentHtml('paperless-terms'))} token="bodyText2" />
    </BaseDialog>
  );
});
