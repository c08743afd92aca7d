import { observer } from 'mobx-react-lite';
import { AmountRow } from '@/components/lists/AmountRow';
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
  const title = activityTitle(transaction);
  const amount = earnedText(transaction);
  return (
    <AmountRow
      testID={testID}
      title={title}
      titleTestID="rewardTransactionActivityType"
      amount={amount}
      amountTestID="rewardTransactionRewardAmount"
      spoken={[title, amount]}
      onPress={onPress}
    />
  );
});
