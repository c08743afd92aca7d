import { makeAutoObservable, observableShallow } from 'mobx';
import { isGlobalPage, SubCapabilityId } from './SubCapabilityId';

export interface TextItem {
  plainText: string | null;
  htmlText: string | null;
  accessibilityText: string | null;
}

export interface ImageItem {
  /** The picture's path on the content server. */
  path: string | null;
  accessibilityText: string | null;
}

/** The texts and pictures of one page by key. */
export interface PageContent {
  texts: ReadonlyMap<string, TextItem>;
  ctas: ReadonlyMap<string, TextItem>;
  images: ReadonlyMap<string, ImageItem>;
}

type Pages = ReadonlyMap<string, PageContent>;

/** The content of all pages, decoded and indexed in memory. Lookups never reach the network or the boxes. */
class ContentStore {
  /** By the page's wire name. */
  globalPages: Pages = new Map();
  brandPages: Pages = new Map();

  constructor() {
    makeAutoObservable(this, { globalPages: observableShallow, brandPages: observableShallow });
  }

  page(page: SubCapabilityId): PageContent | undefined {
    return (isGlobalPage(page) ? this.globalPages : this.brandPages).get(SubCapabilityId[page]);
  }
}

export const contentStore = new ContentStore();
