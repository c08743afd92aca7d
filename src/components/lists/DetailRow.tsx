import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';

interface DetailRowProps {
  label: string;
  children: string;
  /** What a screen reader says instead of the value. */
  spoken?: string;
  testID?: string;
}

/** One thing to know about something: what it is at the left, its value at the right. */
export const DetailRow = observer(function DetailRow({ label, children, spoken, testID }: DetailRowProps) {
  return (
    <View style={styles.row}>
      <AppText token="bodyText1" letterSpacing={0}>
        {label}
      </AppText>
      <AppText testID={testID} token="headline10" letterSpacing={0} aria-label={spoken} style={styles.value}>
        {children}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  // Where both don't fit beside each other, the value stands below.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
});
