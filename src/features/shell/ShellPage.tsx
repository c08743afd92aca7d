import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { controllerOf } from '@/core/scopes/useController';
import { TabsView } from '@/navigation/TabsView';
import { BottomNavigationBarView } from './BottomNavigationBarView';
import { SessionWatch } from './controllers/SessionWatch';

/** The frame of all signed-in pages. */
export const ShellPage = observer(function ShellPage() {
  // Kept: a last touch, while the page is being closed, must not begin to watch the next session.
  const [{ recordActivity }] = useState(() => controllerOf(SessionWatch));
  const noticeTouch = () => {
    recordActivity();
    return false;
  };
  return (
    <View style={styles.shell} onStartShouldSetResponderCapture={noticeTouch}>
      <View style={styles.pages}>
        <TabsView />
      </View>
      <BottomNavigationBarView />
    </View>
  );
});

const styles = StyleSheet.create({ shell: { flex: 1 }, pages: { flex: 1 } });
