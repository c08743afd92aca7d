import { jsonAt } from '@/core/records/json';
import {
  type Field,
  listOf,
  nested,
  optionalNested,
  record,
  type RecordOf,
  type RecordType,
  text,
} from '@/core/records/record';
import { FaqItem } from './FaqItem';
import { byId, htmlText, words } from './fields';
import { PageContent, TextItem } from './PageContent';
import { RewardsCategory } from './RewardsContent';

export const LegalDocument = record('LegalDocument', {
  id: text(),
  title: words(),
  version: words(),
  body: htmlText('body'),
  url: words(),
});
export type LegalDocument = RecordOf<typeof LegalDocument>;

const LegalItem = record('LegalItem', { content: listOf(LegalDocument) });

const AccountVantelTypeContent = record('AccountVantelTypeContent', { texts: byId(TextItem, 'text') });

/** The texts of each kind of payment protection. */
export const AccountVantelConfig = record('AccountVantelConfig', {
  subCapabilityId: text(),
  hard: nested(AccountVantelTypeContent),
  soft: nested(AccountVantelTypeContent),
  pro: nested(AccountVantelTypeContent),
});
export type AccountVantelConfig = RecordOf<typeof AccountVantelConfig>;

/** A record that the server wraps as `{"item": …}`. */
function itemOf<T>(type: RecordType<T>, key: string): Field<T | null> {
  const item = optionalNested(type, key);
  return { ...item, read: value => item.read(jsonAt(value, 'item')), write: value => ({ item: item.write(value) }) };
}

/** All that the content server knows of one page: mostly its texts and pictures. */
export const ContentDocument = record('ContentDocument', {
  page: itemOf(PageContent, 'screenByPath'),
  faq: itemOf(FaqItem, 'faqscreenByPath'),
  legal: itemOf(LegalItem, 'legalScreenByPath'),
  // Spelled so by the server.
  rewards: itemOf(RewardsCategory, 'rewordsCategoryByPath'),
  accountVantel: itemOf(AccountVantelConfig, 'accountVantelConfigModelByPath'),
});
export type ContentDocument = RecordOf<typeof ContentDocument>;
