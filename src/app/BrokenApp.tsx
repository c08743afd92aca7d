import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '@/design-system/theme/colors';
import { useAnnouncement } from '@/platform/useAnnouncement';

/** No word of a request: one may be on its way, and succeed. */
const excuse =
  "It's not you! It's us. We're experiencing a technical issue. Our team is working to resolve this as soon as possible. Please try again later.";

/** Stands in for the whole app. Themes, texts of the bank or our own buttons may be what has failed: it needs none. */
export const BrokenApp = observer(function BrokenApp({ onTryAgain }: { onTryAgain(): void }) {
  useAnnouncement(excuse);
  return (
    <View testID="brokenApp" style={styles.screen}>
      <Text role="alert" style={styles.text}>
        {excuse}
      </Text>
      <Pressable role="button" onPress={onTryAgain} style={styles.button}>
        <Text style={styles.label}>Try again</Text>
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 28,
    backgroundColor: colors.white,
  },
  text: { fontSize: 16, textAlign: 'center', color: colors.textNavy },
  button: {
    paddingHorizontal: 48,
    paddingVertical: 12,
    borderRadius: 45,
    backgroundColor: colors.brandTeal,
    outlineColor: colors.textNavy,
    outlineOffset: 4,
  },
  label: { fontSize: 16, fontWeight: 'bold', color: colors.white },
});
