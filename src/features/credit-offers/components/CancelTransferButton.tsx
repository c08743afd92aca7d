import { observer } from 'mobx-react-lite';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { cancelTransfer } from '../controllers/cancelTransfer';
import { enterTexts as texts } from '../texts/transferStepTexts';

export const CancelTransferButton = observer(function CancelTransferButton({ pageName }: { pageName: string }) {
  return (
    <TertiaryButton
      testID="balanceTransferCancel"
      aria-label={texts.cancelAccessibility}
      onPress={() => cancelTransfer(pageName)}
    >
      {texts.cancel}
    </TertiaryButton>
  );
});
