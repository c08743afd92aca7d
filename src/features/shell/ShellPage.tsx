import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TabsView } from '@/navigation/TabsView';

/** The frame of all signed-in pages. */
export const ShellPage = observer(function ShellPage() {
  return (
    <View style={styles.shell}>
      <TabsView />
    </View>
  );
});

const styles = StyleSheet.create({ shell: { flex: 1 } });
