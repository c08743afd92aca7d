import { makeAutoObservable, observableRef, reaction } from 'mobx';
import { CrashLog } from '@/core/crash/CrashLog';
import { isJsonObject } from '@/core/records/json';
import { session } from '@/core/session/Session';
import { Box } from '@/core/storage/Box';
import { BoxNames } from '@/core/storage/BoxNames';
import { ContentDocument, type LegalDocument } from './documents/ContentDocument';
import type { PageContent } from './documents/PageContent';
import { isGlobalPage, SubCapabilityId } from './SubCapabilityId';

/** Where a page's content is stored: with the current brand's, or with that of all brands. */
export const contentBoxOf = (page: SubCapabilityId) =>
  Box.open(BoxNames.contentBoxName(isGlobalPage(page) ? 'global' : 'brandSpecific'));

const pageNames = new Set<string>(Object.values(SubCapabilityId));

/** By the pages' wire names, in their order. */
type Documents = ReadonlyMap<string, ContentDocument>;

/**
 * The content of all pages, decoded and indexed in memory. Lookups never reach the network or the boxes.
 *
 * What is fetched before sign-in shows at the next start, so that no page changes its words under its reader. Only
 * pages that had no content yet get it at once.
 */
export class ContentStore {
  globalDocuments: Documents = new Map();
  brandDocuments: Documents = new Map();

  constructor() {
    makeAutoObservable(this, { globalDocuments: observableRef, brandDocuments: observableRef });
    this.loadGlobalContent();
  }

  page(page: SubCapabilityId): PageContent | undefined {
    return this.document(page)?.page;
  }

  document(page: SubCapabilityId): ContentDocument | undefined {
    return (isGlobalPage(page) ? this.globalDocuments : this.brandDocuments).get(SubCapabilityId[page]);
  }

  /** The version of the licence agreement that the bank has published; undefined where it has published none. */
  get eulaVersion(): string | undefined {
    return findLegalDocument(this.globalDocuments.values(), 'eula')?.version || undefined;
  }

  loadGlobalContent() {
    const documents = readDocuments(Box.open(BoxNames.contentBoxName('global')), this.globalDocuments);
    // The same map again draws nothing again.
    if (documents.size > this.globalDocuments.size) this.globalDocuments = documents;
  }

  /** Shows the current brand's stored content, all of it anew. */
  loadBrandContent() {
    this.brandDocuments = readDocuments(Box.open(BoxNames.contentBoxName('brandSpecific')));
  }

  clearBrandContent() {
    this.brandDocuments = new Map();
  }

  /** Shows at once what was just fetched for one page, and for no other. */
  reloadPage(page: SubCapabilityId) {
    const documents = isGlobalPage(page) ? 'globalDocuments' : 'brandDocuments';
    const name: string = SubCapabilityId[page];
    const others = new Map(this[documents]);
    others.delete(name);
    this[documents] = readDocuments(contentBoxOf(page), others, key => key === name || others.has(key));
  }
}

/** The first one that has a text. */
export function findLegalDocument(documents: Iterable<ContentDocument>, id: string): LegalDocument | undefined {
  for (const { legal } of documents) {
    const found = legal?.content.find(document => document.id === id);
    if (found?.body) return found;
  }
  return undefined;
}

/** Decodes what a box holds of the wanted pages, except for the documents that are `kept` as they are. */
function readDocuments(box: Box, kept: Documents = new Map(), isWanted = (_name: string) => true): Documents {
  const documents = new Map<string, ContentDocument>();
  for (const name of box.keys()) {
    if (!pageNames.has(name) || !isWanted(name)) continue;
    const document = kept.get(name) ?? readDocument(box, name);
    if (document) documents.set(name, document);
  }
  return documents;
}

function readDocument(box: Box, name: string): ContentDocument | undefined {
  const stored = box.get<{ data?: unknown }>(name);
  if (isJsonObject(stored)) return new ContentDocument(stored.data);
  // One broken document must not keep the others from showing.
  void CrashLog.log(`The stored content of ${name} cannot be read`);
  return undefined;
}

// At the end of the file: it reads the stored content with all of the above.
export const contentStore = new ContentStore();

reaction(
  () => session.scope,
  () => contentStore.clearBrandContent(),
);
