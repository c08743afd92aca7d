import { type RecordOf, record, text } from '../records/record';

/** A brand that this app may offer. */
export const BrandConfig = record('BrandConfig', { id: text() });
export type BrandConfig = RecordOf<typeof BrandConfig>;

/** What counts until the bank's own list has arrived. */
export const defaultBrandConfigs: readonly BrandConfig[] = [
  { id: 'tesselcashback' },
  { id: 'tesselrewards' },
  { id: 'tesseltravel' },
  { id: 'tesselbusiness' },
  { id: 'tesselstudent' },
];
