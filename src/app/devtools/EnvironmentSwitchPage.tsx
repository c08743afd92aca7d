import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import hosts from '@/core/environment/hosts.json';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { AppText } from '@/design-system/text/AppText';
import { TapArea } from '@/design-system/touch/TapArea';

const testHosts = [hosts.api.sit, hosts.api.uat].map(address => new URL(address).host);

/** Keeps which of the test servers somebody prefers. */
export const EnvironmentSwitchPage = observer(function EnvironmentSwitchPage() {
  const { infoBox } = LocalStorageService;
  const chosen = infoBox.get('baseUrlKey') ?? testHosts[0];
  return (
    <View style={styles.section}>
      <AppText role="heading" token="headline9">
        Base url
      </AppText>
      <View role="radiogroup" aria-label="Base url" style={styles.row}>
        {testHosts.map(host => (
          <TapArea
            key={host}
            role="radio"
            aria-checked={host === chosen}
            onPress={() => infoBox.set('baseUrlKey', host)}
            style={styles.tile}
          >
            <AppText token="bodyText2" weight={host === chosen ? 700 : 400} style={styles.host}>
              {host.replaceAll('.', '.\u200B')}
            </AppText>
            <View style={[styles.mark, host === chosen && styles.chosenMark]} />
          </TapArea>
        ))}
      </View>
      <AppText token="bodyText2">No request looks at this choice: all go to the build’s own servers.</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  tile: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', gap: 8, paddingVertical: 8 },
  host: { textAlign: 'center' },
  mark: { width: '50%', height: 4, borderRadius: 2, backgroundColor: '#A2AAAD' },
  chosenMark: { backgroundColor: '#008E4A' },
});
