import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';

interface PaymentActivityRowProps {
  title: string;
  /** Below the title. */
  note: string;
  amount: string;
  /** Below the amount. */
  status?: ReactNode;
  /** Something has gone wrong with it. */
  isFaulty?: boolean;
  /** What a screen reader says of all that. */
  spoken: readonly string[];
  testID: string;
  onPress(): void;
}

/** One payment or transfer in a list of them; it leads to its page. */
export const PaymentActivityRow = observer(function PaymentActivityRow(props: PaymentActivityRowProps) {
  const { title, note, amount, status, isFaulty, spoken, testID, onPress } = props;
  const { text, primary, error } = useDesignTheme().colors;
  return (
    <TapArea testID={testID} aria-label={spoken.filter(Boolean).join(', ')} style={styles.row} onPress={onPress}>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={600} letterSpacing={0}>
          {title}
        </AppText>
        <AppText token="bodyText2" color={isFaulty ? error : colors.textGrey}>
          {note}
        </AppText>
      </View>
      <View style={styles.amount}>
        <AppText token="headline10" letterSpacing={0} color={isFaulty ? error : text}>
          {amount}
        </AppText>
        {status}
      </View>
      <DesignIcon icon="right" size={16} color={primary} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    // With that of the list, its texts stand below those of the page.
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lineGrey,
    backgroundColor: colors.white,
    outlineOffset: -2,
  },
  words: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2 },
});
