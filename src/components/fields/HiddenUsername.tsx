import { observer } from 'mobx-react-lite';
import { StyleSheet, TextInput } from 'react-native';

/** Beside a new password whose page does not ask for the user name: password managers keep both together. */
export const HiddenUsername = observer(function HiddenUsername({ userName }: { userName: string }) {
  return (
    <TextInput
      aria-hidden
      autoComplete="username"
      focusable={false}
      testID="editUsername"
      value={userName}
      readOnly
      style={styles.hidden}
    />
  );
});

const styles = StyleSheet.create({ hidden: { position: 'absolute', height: 0, opacity: 0 } });
