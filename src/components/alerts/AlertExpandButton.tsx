import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

/** Below a stack of alerts of which only the first is shown. */
export const AlertExpandButton = observer(function AlertExpandButton(props: { count: number; onPress(): void }) {
  const { count, onPress } = props;
  const { primary } = useDesignTheme().colors;
  if (count <= 1) return null;
  return (
    <TapArea testID="onExpandAlertButton" hitSlop={touchSlop(44, 20)} style={styles.row} onPress={onPress}>
      <DesignIcon icon="expandCircle" size={20} color={primary} />
      <AppText token="bodyText2" weight={700} color={primary}>
        {`Show ${count - 1} more`}
      </AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 10 },
});
