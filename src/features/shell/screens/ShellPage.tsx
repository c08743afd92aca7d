import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { controllerOf } from '@/core/scopes/useController';
import { colors } from '@/design-system/theme/colors';
import { AlertArea } from '../components/AlertArea';
import { BottomNavigationBarView } from '../components/BottomNavigationBarView';
import { ShellBody } from '../components/ShellBody';
import { SessionWatch } from '../controllers/SessionWatch';

/** The frame of all signed-in pages. */
export const ShellPage = observer(function ShellPage() {
  // Kept: a last touch, while the page is being closed, must not begin to watch the next session.
  const [{ recordActivity }] = useState(() => controllerOf(SessionWatch));
  const noticeTouch = () => {
    recordActivity();
    return false;
  };
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.shell} onStartShouldSetResponderCapture={noticeTouch}>
      {/* The pages lie below the bar, and end above it. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: insets.bottom + 65 }}>
        <AlertArea />
        <ShellBody />
      </SafeAreaInsetsContext>
      <BottomNavigationBarView />
    </View>
  );
});

const styles = StyleSheet.create({ shell: { flex: 1, backgroundColor: colors.white } });
