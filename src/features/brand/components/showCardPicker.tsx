import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import type { BrandModel, SupportedCardModel } from '@/core/brand/BrandModel';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import type { BrandSelectionController } from '../controllers/BrandSelectionController';
import { cardPickerTexts, searchTexts } from '../texts/brandTexts';
import { CardRow } from './CardRow';

interface CardPickerDialogProps {
  brand: BrandModel;
  selection: BrandSelectionController;
  onClose(): void;
}

/** Asks which of a brand's cards the cardholder has. Adding one closes the dialog. */
export const showCardPicker = (brand: BrandModel, selection: BrandSelectionController) =>
  showDialog<'closed'>(
    answer => <CardPickerDialog brand={brand} selection={selection} onClose={() => answer('closed')} />,
    { name: 'Multi Card Dialog', backAnswer: 'closed' },
  );

const CardPickerDialog = observer(function CardPickerDialog({ brand, selection, onClose }: CardPickerDialogProps) {
  const toggle = (card: SupportedCardModel) => {
    selection.toggleCard(brand, card);
    if (selection.isCardSelected(brand, card)) onClose();
  };
  return (
    <BaseDialog
      backdrop="notice"
      title={cardPickerTexts.selectedCardDialogHeader}
      closeLabel={searchTexts.searchCardDialogCloseIcon}
      closeTestID="dialogCloseBtnKey"
      onClose={onClose}
      closesOutside
    >
      <View style={styles.rows}>
        {brand.supportedCards.map((card, index) => {
          const label = selection.isCardSelected(brand, card)
            ? cardPickerTexts.selectedCardDialogAddedCta
            : cardPickerTexts.selectedCardDialogAddCardCta;
          return (
            <CardRow
              key={card.cardName}
              testID={card.cardId}
              name={card.cardName}
              pictureUrl={EnvironmentEndpoints.contentBaseUrl + card.cardArt.path}
              linkLabel={label}
              linkSpoken={`${label}, ${card.cardName}`}
              linkTestID={`brandSelectorCardDialogItem${index}`}
              onPress={() => toggle(card)}
            />
          );
        })}
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({ rows: { gap: 12 } });
