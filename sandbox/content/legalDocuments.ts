import { defaultBrandLegalContent, defaultGlobalLegalContent } from '../../src/content/legal/defaultLegalContent';

/** The pages that carry legal texts, besides their words. */
export const legalDocuments: Record<string, object> = {
  eula_page: defaultGlobalLegalContent.data,
  policies_and_terms_content: defaultGlobalLegalContent.data,
  brand_specific_policies_and_terms_details: defaultBrandLegalContent.data,
};
