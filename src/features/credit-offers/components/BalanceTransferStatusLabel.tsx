import { observer } from 'mobx-react-lite';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { BalanceTransferStatus } from '../data/balanceTransferHistory';

const statusColors = { requested: colors.plum, completed: colors.textNavy, cancelled: colors.textGrey };

/** How far a transfer has come. */
export const BalanceTransferStatusLabel = observer(function BalanceTransferStatusLabel(props: {
  status: BalanceTransferStatus;
}) {
  const { status } = props;
  return (
    <AppText testID="balanceTransferStatusText" token="bodyText2" color={statusColors[status]}>
      {BalanceTransferStatus[status]}
    </AppText>
  );
});
