import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { DesignIcon } from '../icons/DesignIcon';
import { AppText } from '../text/AppText';
import { useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';

interface InlineLinkWithIconProps {
  /** The label. */
  children: string;
  onPress(): void;
  /** What a screen reader says instead of the label. */
  'aria-label'?: string;
  testID?: string;
}

/** A short way on, with an arrow behind it. */
export const InlineLinkWithIcon = observer(function InlineLinkWithIcon(props: InlineLinkWithIconProps) {
  const { children, ...pressable } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea {...pressable} hitSlop={touchSlop(44, 18)} style={styles.link}>
      <AppText size={12} weight={700} letterSpacing={1} color={accent} style={styles.label}>
        {children}
      </AppText>
      <DesignIcon icon="carat" size={13} color={accent} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  // The bank's words may need more lines than one.
  link: { flexShrink: 1, flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 2 },
  label: { flexShrink: 1 },
});
