import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText, type AppTextProps } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';

/** Says what the bank will do by itself. */
export const StatusText = observer(function StatusText(props: AppTextProps) {
  return (
    <View style={styles.line}>
      <DesignIcon icon="checkmark" size={18} color={colors.creditGreen} />
      <AppText token="bodyText2" {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
