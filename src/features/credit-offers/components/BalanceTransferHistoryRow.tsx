import { observer } from 'mobx-react-lite';
import { AmountRow } from '@/components/lists/AmountRow';
import { formatDateMmDdYyyy, formatLongDate } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { spokenDigits } from '@/core/util/formatting/speech';
import { BalanceTransferRoutes } from '@/navigation/destinations/BalanceTransferRoutes';
import { type BalanceTransferHistoryItem, BalanceTransferStatus } from '../data/balanceTransferHistory';
import { BalanceTransferStatusLabel } from './BalanceTransferStatusLabel';

/** Stays in one line with the digits behind it. */
const dash = '-\u2060\u00a0';

/** One transfer in the history; it leads to its page. */
export const BalanceTransferHistoryRow = observer(function BalanceTransferHistoryRow(props: {
  item: BalanceTransferHistoryItem;
}) {
  const { item: transfer } = props;
  const { bankName, accountNoEndingIn, requestedDate, status } = transfer;
  const amount = formatCurrency(transfer.amount);
  return (
    <AmountRow
      testID="balanceTransferHistoryContainer"
      title={`${bankName} ${dash}${accountNoEndingIn}`}
      note={formatDateMmDdYyyy(requestedDate)}
      amount={amount}
      status={<BalanceTransferStatusLabel status={status} />}
      spoken={[
        `${bankName} ${spokenDigits(accountNoEndingIn)}`,
        formatLongDate(requestedDate),
        amount,
        BalanceTransferStatus[status],
      ]}
      onPress={() => BalanceTransferRoutes.pushHistoryDetails({ transfer })}
    />
  );
});
