/*
 * Sets a small green icon before a line of text, centred as a pair. It is shared by the lines on
 * automatic and planned payments, which choose the icon and pass the rest as text props.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText, type AppTextProps } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';

interface StatusTextProps extends AppTextProps {
  icon: TesselIconKey;
}

/** Says what the bank will do by itself. */
export const StatusText = observer(function StatusText({ icon, ...text }: StatusTextProps) {
  // The token stands before the spread props, so a caller that passes its own replaces it. The
  // icon's size and colour are fixed.
  return (
    <View style={styles.line}>
      <DesignIcon icon={icon} size={18} color={colors.creditGreen} />
      <AppText token="bodyText2" {...text} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
