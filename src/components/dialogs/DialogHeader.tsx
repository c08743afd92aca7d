import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type GestureResponderHandlers, StyleSheet, View } from 'react-native';
import { commonTexts } from '@/content/tables/commonTexts';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

const closeIconSize = 24;

export interface DialogHeaderProps {
  title?: string;
  titleColor?: string;
  /** Stands right behind the title: the icon that explains it. */
  info?: ReactNode;
  /** Without it there is no close icon. */
  onClose?(): void;
  /** What a screen reader says for the close icon. */
  closeLabel?: string;
  titleTestID?: string;
  closeTestID?: string;
  /** Let a finger push the sheet away by its title. */
  panHandlers?: GestureResponderHandlers;
}

/** The title of a dialog, sheet or bubble, and the icon that closes it. */
export const DialogHeader = observer(function DialogHeader(props: DialogHeaderProps) {
  const { title, titleColor, info, onClose, closeLabel = commonTexts.commonDialogCloseActionAccessibility } = props;
  const { titleTestID = 'alertTitleKey', closeTestID = 'iconDialogHeaderKey', panHandlers } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <View style={styles.header}>
      {title ? (
        <View {...panHandlers} style={[styles.title, panHandlers && styles.grip]}>
          <AppText
            testID={titleTestID}
            role="heading"
            token="headline9"
            letterSpacing={0.5}
            color={titleColor}
            style={styles.text}
          >
            {title}
          </AppText>
          {info}
        </View>
      ) : null}
      {onClose ? (
        <TapArea aria-label={closeLabel} testID={closeTestID} hitSlop={touchSlop(closeIconSize)} onPress={onClose}>
          <DesignIcon icon="close" size={closeIconSize} color={primary} />
        </TapArea>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
  // As far as the edges of the card, and browsers leave the finger to it.
  grip: { margin: -20, padding: 20, ...({ touchAction: 'pan-x pinch-zoom' } as object) },
});
