import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { showDialog } from '@/components/dialogs/showDialog';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { useController } from '@/core/scopes/useController';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { TapArea } from '@/design-system/touch/TapArea';
import { MockResponseEditorPage } from './MockResponseEditorPage';
import { type MockApiResponse, MockResponseRegistry } from './mockResponses';

const edit = (entry?: MockApiResponse) =>
  showDialog<'closed'>(answer => <MockResponseEditorPage entry={entry} onClose={() => answer('closed')} />, {
    backAnswer: 'closed',
  });

/** The mock responses, and the way to a new one. */
export const MockApiTab = observer(function MockApiTab() {
  const { side, bottom } = usePageSpace();
  return (
    <View style={styles.tab}>
      <MockApiListPage />
      <TapArea
        aria-label="Add Mock Response"
        onPress={() => edit()}
        style={[styles.addButton, { right: side, bottom }]}
      >
        <DesignIcon icon="add" size={28} color={colors.white} />
      </TapArea>
    </View>
  );
});

const MockApiListPage = observer(function MockApiListPage() {
  const { responses } = useController(MockResponseRegistry);
  const { side, bottom } = usePageSpace();
  return (
    <FlatList
      data={responses}
      keyExtractor={(_response, index) => String(index)}
      renderItem={({ item }) => <MockResponseRow response={item} />}
      ListHeaderComponent={
        <AppText token="bodyText2">
          No request looks at these. The sandbox can answer differently: POST /__sandbox/answers.
        </AppText>
      }
      ListEmptyComponent={<AppText style={styles.empty}>No mock APIs added yet</AppText>}
      ItemSeparatorComponent={Separator}
      // The last row stays clear of the button.
      contentContainerStyle={{ paddingHorizontal: side, paddingTop: 16, paddingBottom: bottom + 72 }}
    />
  );
});

const MockResponseRow = observer(function MockResponseRow({ response }: { response: MockApiResponse }) {
  const { removeResponses } = useController(MockResponseRegistry);
  const { method, path, body } = response;
  return (
    <View style={styles.row}>
      <TapArea onPress={() => edit(response)} style={styles.texts}>
        <AppText token="bodyText2">Method: </AppText>
        <AppText token="bodyText1" weight={700}>
          {`${path.replace(/\n/g, '')} - ${method}`}
        </AppText>
        <AppText token="bodyText2" numberOfLines={5}>
          {`Response: ${body.replace(/\n|  /g, '')}`}
        </AppText>
      </TapArea>
      <ActionIconButton
        icon="trash"
        color={colors.errorRed}
        aria-label={`Delete ${path}`}
        onPress={() => removeResponses([response])}
      />
    </View>
  );
});

const Separator = observer(function Separator() {
  return <View style={styles.separator} />;
});

const styles = StyleSheet.create({
  tab: { flex: 1 },
  addButton: {
    position: 'absolute',
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: colors.brandTeal,
    boxShadow: '0 4px 10px rgba(19, 41, 75, 0.3)',
  },
  empty: { textAlign: 'center', paddingVertical: 48 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  texts: { flex: 1, gap: 2 },
  separator: { height: 1, backgroundColor: colors.lineGrey },
});
