/*
 * A round-trip between a three-dot button and the menu it opens. The button owns the open state
 * and shows the menu in a layer above the pages, handing down its ref, from which the menu works
 * out its place, and a close function. The menu closes through a tap outside, its close row, the
 * layer itself or the choice of an entry. The entries come from paymentMenu, and a chosen one goes
 * back to followPaymentMenu.
 */
import { observer } from 'mobx-react-lite';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryBlock } from '@/components/motion/EntryBlock';
import { AbovePages } from '@/components/overlays/AbovePages';
import { TapOutside } from '@/components/overlays/TapOutside';
import { useListPlace } from '@/components/selectors/useListPlace';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { followPaymentMenu, paymentMenu } from '../controllers/paymentMenu';
import { paymentMenuTexts as texts } from '../texts/homeTexts';

/**
 * Serves both as the least height of a row and as the measure by which the menu's height is
 * reckoned before it is placed. The two have to stay the same number.
 */
const rowHeight = 48;

/** Opens what else the account can do about its payments. */
export const PaymentMenuButton = observer(function PaymentMenuButton() {
  // Must sit on a view that is on the screen while the menu is open, since the menu is placed by
  // it.
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View ref={button}>
      <ActionIconButton
        icon="moreHori"
        size={24}
        aria-label={texts.menu}
        testID="popupMenuButton"
        onPress={() => setOpen(true)}
      />
      {isOpen ? (
        <AbovePages entry="fade" durationMs={150} onClose={close}>
          <PaymentMenu button={button} onClose={close} />
        </AbovePages>
      ) : null}
    </View>
  );
});

interface PaymentMenuProps {
  button: RefObject<View | null>;
  onClose(): void;
}

const PaymentMenu = observer(function PaymentMenu({ button, onClose }: PaymentMenuProps) {
  const { primary } = useDesignTheme().colors;
  // Their testID is also the React key, so it has to differ between entries. Spoken labels count
  // from 1: the second of three ends in "2 of 3 options".
  const entries = paymentMenu();
  useAnnouncement(texts.menu);
  // Three entries ask for 3 * 48 = 144. The close row is not counted, because without focus it is
  // positioned absolutely and takes no room in the menu.
  const { left, width, top, bottom, opensUpward } = useListPlace(button, entries.length * rowHeight, 0);
  // Measured from the right edge of the screen, so that the menu ends where the button ends: on a
  // screen 400 wide, a button at 350 with a width of 24 gives 400 - 350 - 24 = 26. Upward, the
  // distance runs from the bottom of the screen to the button's top; downward, from the top of the
  // screen to its bottom. Either way a gap of 8 remains.
  const place = {
    width: DesignSizeScaling.scaledWidth(256),
    right: screenSize.width - left - width,
    ...(opensUpward ? { bottom: screenSize.height - top + 8 } : { top: bottom + 8 }),
  };
  return (
    <EntryBlock fadeOnly style={StyleSheet.absoluteFill}>
      <TapOutside onPress={onClose} />
      <NamedGroup role="menu" aria-label={texts.menu} style={[styles.menu, place]}>
        <TapArea
          role="menuitem"
          aria-label={texts.close}
          // For those who cannot tap beside the menu.
          style={state => (hasFocus(state) ? styles.row : styles.forScreenReaders)}
          onPress={onClose}
        >
          {state => (hasFocus(state) ? <AppText token="bodyText1">{texts.close}</AppText> : null)}
        </TapArea>
        {entries.map((entry, index) => (
          <TapArea
            key={entry.testID}
            role="menuitem"
            testID={entry.testID}
            aria-label={`${entry.spokenLabel} ${index + 1} of ${entries.length} options`}
            style={[styles.row, index > 0 && styles.further]}
            onPress={() => {
              // Closing comes first, so that the menu does not stay above whatever the entry
              // opens. The entry's own work is not waited for.
              onClose();
              void followPaymentMenu(entry);
            }}
          >
            <AppText token="bodyText1" weight={500} letterSpacing={0} style={styles.label}>
              {entry.label}
            </AppText>
            <DesignIcon icon="right" size={16} color={primary} />
          </TapArea>
        ))}
      </NamedGroup>
    </EntryBlock>
  );
});

/** Only browsers tell. */
const hasFocus = (state: object) => 'focused' in state && Boolean(state.focused);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    borderRadius: 16,
    backgroundColor: colors.white,
    overflow: 'hidden',
    boxShadow: '0 8px 28px rgba(19, 41, 75, 0.28)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: rowHeight,
    paddingHorizontal: 16,
    outlineOffset: -2,
  },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.lineGrey },
  label: { flex: 1 },
  // Above the first row: VoiceOver taps in its middle.
  forScreenReaders: { position: 'absolute', zIndex: 1, width: 1, height: 1 },
});
