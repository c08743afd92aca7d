import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import type { Statement } from '../data/statements';
import { labelOf, statementsTexts as texts } from '../texts/statementsTexts';

interface StatementYearGroupProps {
  year: string;
  statements: readonly Statement[];
}

/** The statements of a year, which unfold below it. */
export const StatementYearGroup = observer(function StatementYearGroup(props: StatementYearGroupProps) {
  const { year, statements } = props;
  const [isOpen, setOpen] = useState(false);
  const { primary } = useDesignTheme().colors;
  return (
    <View>
      <TapArea
        testID={`statementExpansionTile_${year}`}
        aria-expanded={isOpen}
        style={styles.year}
        onPress={() => setOpen(!isOpen)}
      >
        <AppText token="subtitle2" style={styles.label}>
          {year}
        </AppText>
        <DesignIcon icon={isOpen ? 'collapse' : 'expand'} size={18} color={primary} />
      </TapArea>
      {isOpen ? (
        <View style={styles.tiles}>
          {statements.map((statement, index) => (
            <StatementTile key={index} statement={statement} position={`${index + 1} of ${statements.length}`} />
          ))}
        </View>
      ) : null}
    </View>
  );
});

const StatementTile = observer(function StatementTile(props: { statement: Statement; position: string }) {
  const { statement, position } = props;
  const { primary } = useDesignTheme().colors;
  const label = labelOf(statement);
  return (
    <TapArea
      testID="statementGridItem"
      aria-label={`${fillText(texts.reviewStatement, { year: label })} ${position}`}
      style={styles.tile}
      onPress={() => void HomeRoutes.pushStatement({ statement })}
    >
      <LinearGradient colors={[`${primary}40`, `${primary}10`]} start={topRight} end={bottomLeft} style={styles.ground}>
        <DesignIcon icon="iconStatement" size={34} color={primary} />
        <AppText
          testID={statement.yearEndStatement ? 'year-End-Statements' : label.toLowerCase().replaceAll(' ', '_')}
          token="bodyText2"
          weight={600}
          style={{ textAlign: 'center' }}
        >
          {label.replace(', ', ',\n')}
        </AppText>
      </LinearGradient>
    </TapArea>
  );
});

const topRight = { x: 1, y: 0 };
const bottomLeft = { x: 0, y: 1 };

const styles = StyleSheet.create({
  year: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.lineGrey,
    backgroundColor: colors.bandGrey,
    outlineOffset: -2,
  },
  label: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 20 },
  tile: { flexBasis: '45%', maxWidth: '50%', flexGrow: 1 },
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 108,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 20,
  },
});
