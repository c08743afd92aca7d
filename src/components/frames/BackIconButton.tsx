import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { brandIconTexts } from '@/content/tables/brandIconTexts';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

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
  // The ring, not its box, lines up with the texts below.
  button: { alignSelf: 'flex-start', marginLeft: -4 },
});
