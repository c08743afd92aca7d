import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ToolTipButton } from '@/components/tool-tips/ToolTipButton';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { transactionListTexts as texts } from '../texts/transactionListTexts';

/** Stands above the pending or the posted transactions, and explains what that means. */
export const TransactionSectionHeader = observer(function TransactionSectionHeader(props: {
  of: 'pending' | 'posted';
}) {
  const { of: group } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <View testID={`recentTransactions${group === 'pending' ? 'Pending' : 'Posted'}GroupHeader`} style={styles.band}>
      <AppText role="heading" size={12} weight={600} letterSpacing={1} numberOfLines={1} style={styles.title}>
        {texts[`${group}Header`]}
      </AppText>
      <ToolTipButton
        size={16}
        color={primary}
        aria-label={texts[`${group}Help`]}
        testID="transactionInfoDialogueHelpIcon"
        toolTip={{
          title: texts[`${group}ToolTipTitle`],
          message: texts[`${group}ToolTipBody`],
          closeLabel: texts.closeToolTip,
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.bandGrey,
  },
  title: { flexShrink: 1 },
});
