import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';

interface AmountRowProps {
  title: string;
  /** Below the title; `children` follow it. */
  note?: string;
  noteColor?: string;
  children?: ReactNode;
  amount?: string;
  amountColor?: string;
  /** Below the amount. */
  status?: ReactNode;
  /** What a screen reader says of a row that leads on. */
  spoken?: readonly string[];
  testID?: string;
  titleTestID?: string;
  amountTestID?: string;
  /** Opens its page; without it there is none. */
  onPress?(): void;
}

/**
 * An entry in a list of what has cost or brought something. It keeps 16 points at its sides: 14 more in the list, and
 * its texts stand below those of the page.
 */
export const AmountRow = observer(function AmountRow(props: AmountRowProps) {
  const { title, note, noteColor = colors.textGrey, children, amount, amountColor, status, spoken = [] } = props;
  const { testID, onPress } = props;
  const { primary } = useDesignTheme().colors;
  const content = (
    <>
      <View style={styles.words}>
        <AppText testID={props.titleTestID} token="bodyText1" weight={600} letterSpacing={0}>
          {title}
        </AppText>
        {note ? (
          <AppText token="bodyText2" color={noteColor}>
            {note}
          </AppText>
        ) : null}
        {children}
      </View>
      <View style={styles.amount}>
        <AppText testID={props.amountTestID} token="headline10" letterSpacing={0} color={amountColor}>
          {amount}
        </AppText>
        {status}
      </View>
    </>
  );
  if (!onPress) {
    return (
      <View testID={testID} style={styles.row}>
        {content}
      </View>
    );
  }
  return (
    <TapArea testID={testID} aria-label={spoken.filter(Boolean).join(', ')} style={styles.row} onPress={onPress}>
      {content}
      <DesignIcon icon="right" size={16} color={primary} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lineGrey,
    backgroundColor: colors.white,
    outlineOffset: -2,
  },
  words: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2 },
});
