/*
 * A tile that opens the card lock page and tells how many cards are locked at the moment. The card
 * list, the title and the lock test come from the card services feature, so the tile counts but
 * decides nothing about locking. The whole tile is one tap area, which works whether or not the
 * list has arrived.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { useFetched } from '@/components/loader/useFetched';
import { useController } from '@/core/scopes/useController';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { CardLockController, isLocked } from '@/features/card-services/controllers/CardLockController';
import { openCardLock } from '@/features/card-services/controllers/openCardLock';

/** Leads to where a card that is not at hand can be locked. */
export const CardLockTile = observer(function CardLockTile() {
  const { cards, lockUnlockTitle } = useController(CardLockController);
  const { primary } = useDesignTheme().colors;
  // Until there is a list, an empty one takes its place. The count is then 0 and the tile shows
  // its title alone, without an indicator or an error of its own.
  const all = useFetched(cards) ?? [];
  // With three cards of which one is locked, the line reads "1 of 3 cards currently locked". With
  // none locked it is left out.
  const lockedCount = all.filter(isLocked).length;
  return (
    <TapArea testID="cardLockTile" onPress={openCardLock}>
      <WhiteCard style={styles.tile}>
        <DesignIcon icon="lock" size={26} color={primary} />
        <View style={styles.words}>
          <AppText token="subtitle2">{lockUnlockTitle}</AppText>
          {lockedCount > 0 ? (
            <AppText
              token="bodyText2"
              color={colors.textGrey}
            >{`${lockedCount} of ${all.length} cards currently locked`}</AppText>
          ) : null}
        </View>
        <DesignIcon icon="right" size={16} color={primary} />
      </WhiteCard>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 16 },
  words: { flex: 1 },
});
