import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepFocus } from '@/components/fields/keepFocus';
import { AnimatedHeightBox, SizeReportingBox } from '@/components/measuring/AnimatedHeightBox';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';

interface FilterSectionProps {
  icon: TesselIconKey;
  title: string;
  /** What a screen reader says besides the title. */
  hint: string;
  isOpen: boolean;
  onToggle(): void;
  children: ReactNode;
}

/** A row of the filter panel that unfolds. */
export const FilterSection = observer(function FilterSection(props: FilterSectionProps) {
  const { icon, title, hint, isOpen, onToggle, children } = props;
  const spokenLabel = ['Drop Down', title, hint === title ? '' : hint].filter(Boolean).join(', ');
  const { primary } = useDesignTheme().colors;
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.section}>
      {/* What a search suggests would be gone before the tap, and the row not where it was. */}
      <View {...keepFocus}>
        <TapArea aria-label={spokenLabel} aria-expanded={isOpen} style={styles.header} onPress={onToggle}>
          <DesignIcon icon={icon} size={24} color={primary} />
          <AppText token="headline9" style={styles.title}>
            {title}
          </AppText>
          <DesignIcon icon={isOpen ? 'collapse' : 'expand'} size={18} color={primary} />
        </TapArea>
      </View>
      <AnimatedHeightBox height={isOpen ? height : 0}>
        <SizeReportingBox onSizeChanged={size => setHeight(size.height)}>{isOpen ? children : null}</SizeReportingBox>
      </AnimatedHeightBox>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: colors.lineGrey },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 60, outlineOffset: -2 },
  title: { flex: 1 },
});
