import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { greetingTexts, startTexts } from './startTexts';

export const StartPage = observer(function StartPage() {
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {startTexts.appNameText}
      </Text>
      <Text>{greetingTexts.loginHeader}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 24 },
});
