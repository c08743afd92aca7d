import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { activityTitle, earnedText } from '../controllers/rewardActivity';
import type { RewardTransaction } from '../data/rewardsSummary';

interface RewardActivityRowProps {
  transaction: RewardTransaction;
  testID?: string;
  onPress(): void;
}

/** One reward in a list; it leads to its page. */
export const RewardActivityRow = observer(function RewardActivityRow(props: RewardActivityRowProps) {
  const { transaction, testID, onPress } = props;
  return (
    <TapArea
      testID={testID}
      aria-label={`${activityTitle(transaction)}, ${earnedText(transaction)}`}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.title}>
        <AppText testID="rewardTransactionActivityType" token="bodyText1" weight={600} letterSpacing={0}>
          {activityTitle(transaction)}
        </AppText>
      </View>
      <AppText testID="rewardTransactionRewardAmount" token="headline10" letterSpacing={0}>
        {earnedText(transaction)}
      </AppText>
      <DesignIcon icon="right" size={16} color={useDesignTheme().colors.primary} />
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
  title: { flex: 1 },
});
