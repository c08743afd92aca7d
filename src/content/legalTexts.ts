import { decodeHTML } from 'entities/decode';
import { contentStore, findLegalDocument } from './contentStore';
import { ContentDocument } from './documents/ContentDocument';
import { defaultBrandLegalContent, defaultGlobalLegalContent } from './legal/defaultLegalContent';

// The built-in texts are long. Import this file only where legal texts are shown.

const builtIn = (content: { data: unknown }) => [new ContentDocument(content.data)];

const globalLegalDocument = (id: string) =>
  findLegalDocument(contentStore.globalDocuments.values(), id) ??
  findLegalDocument(builtIn(defaultGlobalLegalContent), id);

const brandLegalDocument = (id: string) =>
  findLegalDocument(contentStore.brandDocuments.values(), id) ??
  findLegalDocument(builtIn(defaultBrandLegalContent), id);

/** A legal text that holds for all brands, such as "eula"; empty when there is none of that id. */
export const globalLegalDocumentHtml = (id: string): string => globalLegalDocument(id)?.body ?? '';

/** The signed-in brand's own version of a legal text. */
export const brandLegalDocumentHtml = (id: string): string => brandLegalDocument(id)?.body ?? '';

/**
 * The version of the licence agreement that the cardholder accepts; that of the built-in text where the bank names none,
 * or a later agreement would look like the first. To learn whether there is a newer one, compare with
 * `contentStore.eulaVersion`: the version of the built-in text says nothing about that.
 */
export const shownEulaVersion = (): string =>
  contentStore.eulaVersion ?? findLegalDocument(builtIn(defaultGlobalLegalContent), 'eula')?.version ?? '';

/** Decoded once more: the bank writes the references in its HTML as if they were texts. */
export const eulaHtmlUnescaped = (): string => decodeHTML(globalLegalDocumentHtml('eula'));
