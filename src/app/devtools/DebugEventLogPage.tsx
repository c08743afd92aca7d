import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { DebugEventLog, type DebugEventLogEntry, type DebugEventLogTable } from '@/analytics/DebugEventLog';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { escapeHtml } from '@/core/util/formatting/html';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { printPdf } from '@/platform/printPdf';

/** What this run has reported to one of the services. */
export const DebugEventLogPage = observer(function DebugEventLogPage({ table }: { table: DebugEventLogTable }) {
  const entries = DebugEventLog.entriesOf(table);
  const { bottom } = usePageSpace();
  return (
    <View style={styles.page}>
      <View style={styles.buttons}>
        <SecondaryButton size="small" onPress={() => DebugEventLog.clear(table)}>
          Clear Data
        </SecondaryButton>
        <SecondaryButton size="small" onPress={() => printPdf(tableAsHtml(entries))}>
          Generate PDF
        </SecondaryButton>
      </View>
      <FlatList
        data={entries.slice()}
        keyExtractor={(_entry, index) => String(index)}
        renderItem={({ item }) => <EntryRow entry={item} />}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: bottom }}
      />
    </View>
  );
});

const EntryRow = observer(function EntryRow({ entry }: { entry: DebugEventLogEntry }) {
  return (
    <View style={styles.row}>
      <Cell>{entry.key}</Cell>
      <Cell isWide>{entry.description}</Cell>
      <Cell>{localTime(entry.timestamp)}</Cell>
    </View>
  );
});

const Cell = observer(function Cell({ children, isWide }: { children: string; isWide?: boolean }) {
  return (
    <AppText selectable token="bodyText2" style={[styles.cell, isWide && { flex: 2 }]}>
      {children}
    </AppText>
  );
});

/** "2027-03-01T09:30:00.000EST". */
function localTime(time: Date): string {
  const asUtc = new Date(time.getTime() - time.getTimezoneOffset() * 60_000);
  const [offset, zone = offset] = /GMT\S*(?: \((.+)\))?/.exec(String(time)) ?? [''];
  return asUtc.toISOString().replace('Z', zone);
}

/** On paper all times are UTC. */
const tableAsHtml = (entries: readonly DebugEventLogEntry[]) => `
<style>
  table { width: 100%; table-layout: fixed; border-collapse: collapse; font: bold 10pt sans-serif }
  td { padding: 8pt; border: 1pt solid; white-space: pre-line }
</style>
<table>
  <col><col style="width: 66.7%"><col>
  ${[
    ['Key', 'Description', 'Time Stamp'],
    ...entries.map(({ key, description, timestamp }) => [key, description, timestamp.toISOString().replace('T', ' ')]),
  ]
    .map(cells => `<tr>${cells.map(text => `<td>${escapeHtml(text)}</td>`).join('')}</tr>`)
    .join('\n')}
</table>`;

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingVertical: 16 },
  row: { flexDirection: 'row', gap: 10, paddingVertical: 10, borderBottomWidth: 1 },
  // Some words are longer than their column.
  cell: { flex: 1, overflowWrap: 'anywhere' } as object,
});
