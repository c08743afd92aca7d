import { isJsonObject, jsonAt } from '@/core/records/json';
import { listOf, type RecordOf, type RecordType, record, text } from '@/core/records/record';
import { htmlText, words } from './fields';
import { PageContent } from './PageContent';

export const LegalDocument = record('LegalDocument', {
  id: text(),
  title: words(),
  version: words(),
  body: htmlText('body'),
  url: words(),
});
export type LegalDocument = RecordOf<typeof LegalDocument>;

const LegalItem = record('LegalItem', { content: listOf(LegalDocument) });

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

/** All that the content server knows of one page: mostly its texts and pictures. */
export class ContentDocument {
  private readonly parts = new Map<unknown, unknown>();

  /** `data` is the member of that name in the server's answer. */
  constructor(private readonly data: unknown) {}

  get page() {
    return this.part('page', PageContent);
  }

  get legal() {
    return this.part('legal', LegalItem);
  }

  /** Decodes a part at its first use, as a start needs only a few of them. */
  part<T>(name: keyof typeof members, type: RecordType<T>): T | undefined {
    if (!this.parts.has(type)) {
      const item = jsonAt(this.data, members[name], 'item');
      this.parts.set(type, isJsonObject(item) ? type.decode(item) : undefined);
    }
    return this.parts.get(type) as T | undefined;
  }
}
