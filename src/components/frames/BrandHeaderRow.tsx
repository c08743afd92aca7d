import { observer } from 'mobx-react-lite';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AppText } from '@/design-system/text/AppText';
import { HeaderRow } from './HeaderRow';

/** The header of pages before sign-in: the way back, and beside it for which store's card they are. */
export const BrandHeaderRow = observer(function BrandHeaderRow({ onBack }: { onBack(): void }) {
  const { clientName, clientCardName } = LocalStorageService.readClientCapabilities();
  return (
    <HeaderRow onBack={onBack}>
      <AppText token="bodyText2" style={{ textAlign: 'center' }}>
        {`${clientName} ${clientCardName}`}
      </AppText>
    </HeaderRow>
  );
});
