import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TabsView } from '@/navigation/TabsView';
import { BottomNavigationBarView } from './BottomNavigationBarView';

/** The frame of all signed-in pages. */
export const ShellPage = observer(function ShellPage() {
  return (
    <View style={styles.shell}>
      <View style={styles.pages}>
        <TabsView />
      </View>
      <BottomNavigationBarView />
    </View>
  );
});

const styles = StyleSheet.create({ shell: { flex: 1 }, pages: { flex: 1 } });
