import { observable, runInAction } from 'mobx';
import { BuildEnvironment } from '@/core/environment/BuildEnvironment';

interface DebugEventLogEntry {
  timestamp: Date;
  key: string;
  description: string;
}

const tables = observable({ Adobe: [] as DebugEventLogEntry[], Dynatrace: [] as DebugEventLogEntry[] });
type Table = keyof typeof tables;

/** What this run has reported, for developers to look through. It stays in memory; production builds keep nothing. */
export const DebugEventLog = {
  entriesOf: (table: Table): readonly DebugEventLogEntry[] => tables[table],

  addEntry(table: Table, key: string, values: Record<string, string>) {
    if (BuildEnvironment.apiEnvironment === 'prod') return;
    const description = `{${Object.entries(values)
      .map(([name, value]) => `${name}: ${value}`)
      .join(', ')}}`;
    runInAction(() => tables[table].push({ timestamp: new Date(), key, description }));
  },
};
