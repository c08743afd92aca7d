import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemDropdownSelector } from '@/components/selectors/selectorFamily';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { TransactionsController } from '../controllers/TransactionsController';
import { trackTransactionsAction } from '../controllers/trackTransactionsAction';
import { isBillingCycle } from '../controllers/transactionFilters';
import { transactionsPageTexts as texts } from '../texts/transactionsPageTexts';
import { TransactionFilterPanel } from './TransactionFilterPanel';

interface TransactionsToolbarProps {
  list: TransactionsController;
  /** Other transactions are in the list now, for which somebody has searched. */
  onFound(): void;
}

/** The period that is shown, and the way to all other filters. */
export const TransactionsToolbar = observer(function TransactionsToolbar({ list, onFound }: TransactionsToolbarProps) {
  const { filters, periods } = list;
  const [isFiltering, setFiltering] = useState(false);
  const turnPanel = (isOpen: boolean) => {
    trackTransactionsAction('Transaction Search Uses');
    setFiltering(isOpen);
  };
  const ownDays = { value: 'ownDays', label: texts.customDateRange } as const;
  const period = isBillingCycle(filters.period) ? filters.period : ownDays.value;
  return (
    <View style={styles.bar}>
      <View style={styles.period}>
        <ItemDropdownSelector
          testID="transactionPeriodOfTimeDropdown"
          items={period === ownDays.value ? [ownDays, ...periods] : periods}
          value={period}
          maxListHeight={240}
          onChange={next => next !== ownDays.value && list.showPeriod(next)}
        />
      </View>
      <FilterButton count={list.appliedFilters.length} onPress={() => turnPanel(true)} />
      {isFiltering ? (
        <TransactionFilterPanel
          filters={filters}
          onClose={() => turnPanel(false)}
          onShow={chosen => {
            turnPanel(false);
            list.change(chosen);
            onFound();
          }}
        />
      ) : null}
    </View>
  );
});

const FilterButton = observer(function FilterButton({ count, onPress }: { count: number; onPress(): void }) {
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea
      testID="transactionFilterIcon"
      aria-label={count > 0 ? `${count} ${texts.filtersApplied}` : texts.filterTransactions}
      style={[styles.filter, { borderColor: primary }]}
      onPress={onPress}
    >
      <DesignIcon icon="filter" size={22} color={primary} />
      {count > 0 ? (
        <View testID="filterBadge" style={styles.badge}>
          <AppText size={11} weight={600} color={colors.white}>
            {count}
          </AppText>
        </View>
      ) : null}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  period: { flex: 1 },
  filter: {
    width: 60,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    top: -7,
    right: -3,
    minWidth: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.plum,
  },
});
