import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import type { BrandSelectionController } from '../controllers/BrandSelectionController';
import { selectionTexts } from '../texts/brandTexts';
import { besideCards } from './selectionLayout';

const closeIconSize = 17;

/** "Your selected cards": each can be removed here. */
export const SelectedCardsStrip = observer(function SelectedCardsStrip({
  selection,
}: {
  selection: BrandSelectionController;
}) {
  const names = [...new Set(selection.selectedCards.map(card => card.cardName))];
  if (names.length === 0) return null;
  const label = fillText(selectionTexts.multiBrandSelectedItemsLength, { value: names.length });
  return (
    <View style={styles.strip}>
      <AppText token="bodyText2" testID="brandSelectorYourAddedCards">
        {selectionTexts.selectedCardText}
      </AppText>
      <NamedGroup role="list" aria-label={names.length > 1 ? `${label}s` : label} style={styles.chips}>
        {names.map(name => (
          <SelectedCardChip key={name} name={name} onRemove={() => selection.selectByName(name, false)} />
        ))}
      </NamedGroup>
    </View>
  );
});

const SelectedCardChip = observer(function SelectedCardChip({ name, onRemove }: { name: string; onRemove(): void }) {
  return (
    <View role="listitem" style={styles.chip}>
      <AppText token="bodyText2" style={styles.name}>
        {name}
      </AppText>
      <TapArea
        aria-label={fillText(selectionTexts.multiBrandSelectedCardClearIcon, { value: name })}
        testID="brandSelectorChipItemRemovalButton"
        hitSlop={touchSlop(closeIconSize)}
        onPress={onRemove}
      >
        <DesignIcon icon="close" size={closeIconSize} />
      </TapArea>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { gap: 10, paddingTop: 12, ...besideCards },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 30,
  },
  // Or a browser does not break long words.
  name: { flexShrink: 1, minWidth: 0 },
});
