import { observer } from 'mobx-react-lite';
import { type RefObject, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { EntryBlock } from '../motion/EntryBlock';
import { TapOutside } from '../overlays/TapOutside';
import { OptionalReplayMask } from '../replay/OptionalReplayMask';
import type { DropdownItem, SelectorKind, SelectorProps } from './SelectorProps';
import { SelectorHeader, SelectorRow } from './SelectorRow';
import { rowHeight, useListPlace } from './useListPlace';

interface SelectorListProps extends SelectorProps, SelectorKind {
  /** The one on the page. */
  header: RefObject<View | null>;
  spokenName: string;
  onClose(): void;
}

/**
 * The open selector, with the rows and a header in one outline. That lies right over the header on the page, which is out
 * of reach meanwhile.
 */
export const SelectorList = observer(function SelectorList(props: SelectorListProps) {
  const { header, items, value, label = '', hint = label, textSize, openTitle, spokenName } = props;
  const purpose = props['aria-label'] ?? label;
  const { primary } = useDesignTheme().colors;
  const place = useListPlace(header, props.maxListHeight ?? 160, items.length);
  const { left, width, height, top, bottom, opensUpward, listHeight } = place;
  const list = useRef<ScrollView>(null);
  const chosen = items.find(item => item.value === value);
  const pick = (value: string) => {
    props.onClose();
    props.onChange(value);
  };
  // With the row before it, and half a row at the end.
  const scrollToRow = ({ nativeEvent }: LayoutChangeEvent) =>
    list.current?.scrollTo({ y: nativeEvent.layout.y - rowHeight, animated: false });
  return (
    <EntryBlock fadeOnly style={StyleSheet.absoluteFill}>
      <TapOutside testID="overlayEntry" onPress={props.onClose} onTouchMove={props.onClose} />
      <View
        role="dialog"
        aria-modal
        tabIndex={-1}
        aria-label={purpose}
        style={[styles.place, { left, width }, opensUpward ? [styles.upward, { height: bottom }] : { top }]}
      >
        <OptionalReplayMask mask>
          <View style={[styles.outline, opensUpward && styles.turned, { borderColor: primary }]}>
            <TapArea aria-expanded aria-label={openTitle?.spokenLabel ?? spokenName} onPress={props.onClose}>
              <SelectorHeader
                isOpen
                item={openTitle ?? chosen ?? { label: hint }}
                height={height - 2}
                color={primary}
                weight={chosen ? 700 : 500}
                textSize={textSize}
                testID={openTitle?.testID}
              />
            </TapArea>
            <View style={[styles.line, { backgroundColor: primary }]} />
            <ScrollView
              ref={list}
              persistentScrollbar
              keyboardShouldPersistTaps="handled"
              role="radiogroup"
              aria-label={purpose}
              testID={props.listTestID}
              style={{ maxHeight: listHeight }}
            >
              {items.map((item, index) => (
                <SelectorRow
                  key={index}
                  item={item}
                  isChosen={item === chosen}
                  spokenLabel={spokenRow(item, index, items.length, item === chosen ? undefined : props.rowWords)}
                  textSize={textSize}
                  testID={props.rowTestID}
                  onPress={() => pick(item.value)}
                  onLayout={item === chosen ? scrollToRow : undefined}
                />
              ))}
            </ScrollView>
          </View>
        </OptionalReplayMask>
      </View>
    </EntryBlock>
  );
});

/** "Savings 2 of 3", and the bank's own words around it where there are any. */
function spokenRow(item: DropdownItem, index: number, count: number, words = '{{semanticsValue}}'): string {
  const { label, spokenLabel = label } = item;
  // The last digits of an account must not run into its place.
  const pause = /\d$/.test(spokenLabel) ? ',' : '';
  return fillText(words, { semanticsValue: `${spokenLabel}${pause} ${index + 1} of ${count}` });
}

const styles = StyleSheet.create({
  place: { position: 'absolute', outlineColor: 'transparent', pointerEvents: 'box-none' },
  upward: { top: 0, justifyContent: 'flex-end' },
  outline: {
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: colors.white,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(19, 41, 75, 0.25)',
  },
  line: { height: 1 },
  turned: { flexDirection: 'column-reverse' },
});
