import { isJsonObject, jsonAt } from '@/core/records/json';
import { listOf, nested, type RecordOf, type RecordType, record, text } from '@/core/records/record';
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

/** The members of the server's answer. */
const members = {
  page: 'screenByPath',
  faq: 'faqscreenByPath',
  legal: 'legalScreenByPath',
  // Spelled so by the server.
  rewards: 'rewordsCategoryByPath',
  accountVantel: 'accountVantelConfigModelByPath',
};
export const documentMembers = Object.values(members);

/**
 * All that the content server knows of one page: mostly its texts and pictures. Each part is decoded at its first use,
 * as a start needs only a few of them.
 */
export class ContentDocument {
  private readonly parts = new Map<string, unknown>();

  /** `data` is the member of that name in the server's answer. */
  constructor(private readonly data: unknown) {}

  get page() {
    return this.part(members.page, PageContent);
  }

  get faq() {
    return this.part(members.faq, FaqItem);
  }

  get legal() {
    return this.part(members.legal, LegalItem);
  }

  get rewards() {
    return this.part(members.rewards, RewardsCategory);
  }

  get accountVantel() {
    return this.part(members.accountVantel, AccountVantelConfig);
  }

  private part<T>(member: string, type: RecordType<T>): T | undefined {
    if (!this.parts.has(member)) {
      const item = jsonAt(this.data, member, 'item');
      this.parts.set(member, isJsonObject(item) ? type.decode(item) : undefined);
    }
    return this.parts.get(member) as T | undefined;
  }
}
