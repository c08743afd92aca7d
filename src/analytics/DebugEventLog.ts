import { observable, runInAction } from 'mobx';
import { BuildEnvironment } from '@/core/environment/BuildEnvironment';

export interface DebugEventLogEntry {
  timestamp: Date;
  key: string;
  description: string;
}

export type DebugEventLogTable = 'Adobe' | 'Dynatrace' | 'EDW';

const tables = observable<Record<DebugEventLogTable, DebugEventLogEntry[]>>({ Adobe: [], Dynatrace: [], EDW: [] });

/** What this run has reported, for developers to look through. It stays in memory; production builds keep nothing. */
export const DebugEventLog = {
  entriesOf: (table: DebugEventLogTable): readonly DebugEventLogEntry[] => tables[table],

  addEntry(table: DebugEventLogTable, key: string, values: Record<string, string>) {
    if (BuildEnvironment.apiEnvironment === 'prod') return;
    const description = `{${Object.entries(values)
      .map(([name, value]) => `${name}: ${value}`)
      .join(', ')}}`;
    runInAction(() => tables[table].push({ timestamp: new Date(), key, description }));
  },

  clear(table: DebugEventLogTable) {
    runInAction(() => (tables[table] = []));
  },
};
