import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import type { TransactionsController } from '../controllers/TransactionsController';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';

/** The filters in force. A tap on one takes it away. */
export const AppliedFiltersBar = observer(function AppliedFiltersBar({ list }: { list: TransactionsController }) {
  if (list.appliedFilters.length === 0) return null;
  return (
    <View style={styles.bar}>
      <AppText token="headline10">{texts.filteredBy}</AppText>
      <View style={styles.tags}>
        {list.appliedFilters.map(({ label, spokenLabel, testID, removal }) => (
          <AppliedFilterTag
            key={testID}
            testID={testID}
            aria-label={`${spokenLabel ?? label}, ${texts.removeFilter}`}
            canBeRemoved
            onPress={() => list.change(removal)}
          >
            {label}
          </AppliedFilterTag>
        ))}
        <AppliedFilterTag testID="isAllFiltersClearChip" onPress={list.clearFilters}>
          {texts.clearAllFilters}
        </AppliedFilterTag>
      </View>
    </View>
  );
});

interface AppliedFilterTagProps {
  children: string;
  onPress(): void;
  canBeRemoved?: boolean;
  'aria-label'?: string;
  testID: string;
}

const height = 34;

const AppliedFilterTag = observer(function AppliedFilterTag(props: AppliedFilterTagProps) {
  const { children, canBeRemoved = false, ...pressable } = props;
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea {...pressable} hitSlop={touchSlop(height)} style={[styles.tag, { borderColor: primary }]}>
      <AppText token="bodyText1" letterSpacing={0} color={primary} numberOfLines={1} style={styles.label}>
        {children}
      </AppText>
      {canBeRemoved ? <DesignIcon icon="close" size={16} color={primary} /> : null}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  bar: { gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    height,
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: height / 2,
    backgroundColor: colors.white,
  },
  label: { flexShrink: 1 },
});
