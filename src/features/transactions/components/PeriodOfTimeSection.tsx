import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '@/design-system/buttons/DesignButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';
import type { TransactionsController } from '../controllers/TransactionsController';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';

const firstCount = 5;

/** The billing cycles, at first only the newest. */
export const PeriodOfTimeSection = observer(function PeriodOfTimeSection({ list }: { list: TransactionsController }) {
  const { periods, filters, change } = list;
  const { primary, fill, onFill } = useDesignTheme().colors;
  const [showsAll, setShowsAll] = useState(
    () => periods.findIndex(({ value }) => value === filters.period) >= firstCount,
  );
  return (
    <View style={styles.section}>
      <View style={styles.periods}>
        {periods.slice(0, showsAll ? undefined : firstCount).map(({ value, label, spokenLabel }) => {
          const isChosen = value === filters.period;
          return (
            <TapArea
              key={value}
              aria-label={spokenLabel}
              aria-checked={isChosen}
              hitSlop={touchSlop(pillHeight)}
              style={[styles.period, { borderColor: primary, backgroundColor: isChosen ? fill : colors.white }]}
              onPress={() => change({ period: value })}
            >
              <AppText
                token="bodyText1"
                letterSpacing={0}
                weight={isChosen ? 700 : 400}
                color={isChosen ? onFill : primary}
              >
                {label}
              </AppText>
            </TapArea>
          );
        })}
      </View>
      {showsAll || periods.length <= firstCount ? null : (
        <TertiaryButton icon={<DesignIcon icon="expand" size={16} color={primary} />} onPress={() => setShowsAll(true)}>
          {texts.showMore}
        </TertiaryButton>
      )}
    </View>
  );
});

const pillHeight = 38;

const styles = StyleSheet.create({
  section: { gap: 8, paddingBottom: 20 },
  periods: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  period: {
    height: pillHeight,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: pillHeight / 2,
  },
});
