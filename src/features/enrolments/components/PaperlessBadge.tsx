/*
 * Draws the paperless icon in a filled circle, with both colours taken from the current theme.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

export const PaperlessBadge = observer(function PaperlessBadge() {
  const { fill, onFill } = useDesignTheme().colors;
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      <DesignIcon icon="paperless" size={44} color={onFill} />
    </View>
  );
});

/**
 * A radius of 40, half of the 80-point side, turns the square into a circle.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', width: 80, height: 80, borderRadius: 40 },
});
