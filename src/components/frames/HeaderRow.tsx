import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brandIconTexts } from '@/content/tables/brandIconTexts';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

export interface HeaderRowProps {
  onBack?(): void;
  /** What stands in the place of the way back. */
  leading?: ReactNode;
  /** What ends the row. */
  trailing?: ReactNode;
  children?: ReactNode;
}

/** The way back, and in the middle of the page what it is about. */
export const HeaderRow = observer(function HeaderRow({ onBack, leading, trailing, children }: HeaderRowProps) {
  return (
    <View style={styles.row}>
      {leading ?? (onBack ? <BackIconButton onPress={onBack} /> : <View style={styles.counterweight} />)}
      <View style={styles.middle}>{children}</View>
      {trailing ?? <View style={styles.counterweight} />}
    </View>
  );
});

/** The header of pages on which people type what only they know: it ends with a lock. */
export const LockHeaderRow = observer(function LockHeaderRow(props: Omit<HeaderRowProps, 'trailing'>) {
  const { accent } = useDesignTheme().colors;
  return <HeaderRow {...props} trailing={<DesignIcon icon="lockCircle" size={30} color={accent} />} />;
});

/** The head of a page before sign-in, which says for which store's card the page is. */
export const BrandHeaderRow = observer(function BrandHeaderRow({ onBack }: { onBack(): void }) {
  return (
    <LockHeaderRow leading={<BackIconButton testID="headerActionBack" onPress={onBack} />}>
      <AppText token="bodyText2" style={{ textAlign: 'center' }}>
        {storeAndCardName()}
      </AppText>
    </LockHeaderRow>
  );
});

/** For whoever has several cards: some brands call theirs only "Credit Card". */
export function storeAndCardName(): string {
  const { clientName, clientCardName } = LocalStorageService.readClientCapabilities();
  return withoutRepetition(`${clientName} ${clientCardName}`, clientName);
}

/** Most cards begin with the name of their store, which then stands there twice. */
export const withoutRepetition = (text: string, name: string) =>
  name ? text.replace(`${name} ${name}`, () => name) : text;

interface BackIconButtonProps {
  onPress(): void;
  /** What a screen reader says, when that is not the usual. */
  'aria-label'?: string;
  testID?: string;
}

/** The way back at the top of a page. */
export const BackIconButton = observer(function BackIconButton(props: BackIconButtonProps) {
  const { onPress, 'aria-label': label = brandIconTexts.iconBack, testID = 'actionBack' } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea aria-label={label} testID={testID} hitSlop={touchSlop(40)} style={styles.button} onPress={onPress}>
      <DesignIcon icon="backCircle" size={40} color={accent} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { flexGrow: 1, flexShrink: 1 },
  // Takes only what the text leaves, so that the last digits of a card stay on its line.
  counterweight: { flexBasis: 0, flexGrow: 1000, maxWidth: 36 },
  // The ring, not its box, lines up with the texts below.
  button: { alignSelf: 'flex-start', marginLeft: -4 },
});
