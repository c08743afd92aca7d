import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { colors } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { DesignIcon } from './DesignIcon';

interface IconDiscProps {
  icon: TesselIconKey;
  size?: number;
  /** A dark one, when it is not that of the store. */
  color?: string;
}

/** Stands above the words of a page or dialog and shows what they are about. */
export const IconDisc = observer(function IconDisc({ icon, size = 120, color }: IconDiscProps) {
  const { fill, onFill } = useDesignTheme().colors;
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color ?? fill }]}>
      <DesignIcon icon={icon} size={size / 2} color={color ? colors.white : onFill} />
    </View>
  );
});

const styles = StyleSheet.create({ disc: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' } });
