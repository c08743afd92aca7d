import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { CrashLog } from '@/core/crash/CrashLog';
import type { JsonObject } from '@/core/records/json';
import type { Either } from '@/core/result/Either';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { CapabilityId } from '../CapabilityId';
import { contentBoxOf } from '../contentStore';
import { isGlobalPage, SubCapabilityId } from '../SubCapabilityId';
import { ContentPaths } from './ContentPaths';
import { capabilityOf } from './contentPages';
import { fetchDocument, NoDocumentError } from './fetchDocument';
import { rewriteUnifiedBrandImages } from './rewriteUnifiedBrandImages';

/**
 * Stores a page's current content, to be shown when the content store loads it next. On failure the stored copy
 * stays. A brand's page comes from the current brand's folder or from another `client`'s.
 */
export async function fetchPage(
  page: SubCapabilityId,
  client = CurrentBrand.privateSiteName,
): Promise<Either<Error, JsonObject>> {
  // The cardholder may switch brands before the answer comes.
  const box = contentBoxOf(page);
  const { isBrandUnificationEnabled } = LocalStorageService.readClientCapabilities();
  const name = SubCapabilityId[page];
  const capability = capabilityOf.get(page);
  // The licence agreement belongs to no feature area: its folder has its own name.
  const folder = capability ? CapabilityId[capability] : name;
  const query = page === 'accountVantelTypes' ? 'accountVantel' : undefined;
  const url = ContentPaths.pageUrl(isGlobalPage(page) ? 'global' : client, folder, name, query);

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
