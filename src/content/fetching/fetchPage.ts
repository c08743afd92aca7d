import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { CrashLog } from '@/core/crash/CrashLog';
import type { JsonObject } from '@/core/records/json';
import type { Either } from '@/core/result/Either';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { contentBoxOf } from '../contentStore';
import { isGlobalPage, SubCapabilityId } from '../SubCapabilityId';
import { ContentPaths } from './ContentPaths';
import { folderOf } from './contentPages';
import { fetchDocument, NoDocumentError } from './fetchDocument';
import { rewriteUnifiedBrandImages } from './rewriteUnifiedBrandImages';

/**
 * Stores a page's current content, to be shown when the content store loads it next. On failure the stored copy
 * stays. A brand's page comes from the current brand's folder or from another `client`'s.
 */
export async function fetchPage(page: SubCapabilityId, client?: string): Promise<Either<Error, JsonObject>> {
  // The cardholder may switch brands before the answer comes.
  const box = contentBoxOf(page);
  const { isBrandUnificationEnabled } = LocalStorageService.readClientCapabilities();
  const name = SubCapabilityId[page];
  const folder = folderOf(page);
  const owner = isGlobalPage(page) ? 'global' : client || CurrentBrand.privateSiteName;
  const url = ContentPaths.pageUrl(owner, folder, name, page === 'accountVantelTypes' ? 'accountVantel' : undefined);

  const answer = await fetchDocument(url);
  answer.fold(
    error => {
      if (!(error instanceof NoDocumentError)) return;
      void CrashLog.recordError(`failed getting aem for CapID:${folder}, SubID:${name}`, `failed AEM url: ${url}`);
    },
    document => box.set(name, isBrandUnificationEnabled ? rewriteUnifiedBrandImages(document) : document),
  );
  return answer;
}
