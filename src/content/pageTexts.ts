import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { contentStore } from './contentStore';
import type { ImageItem, TextItem } from './documents/PageContent';
import type { SubCapabilityId } from './SubCapabilityId';

/** A picture: the bank's current one and the one built into the app, shown when the other is missing. */
export interface ImageSource {
  url: string | null;
  assetPath: string;
}

/** What a selector offers, as the selectors take it. */
export interface OptionItem {
  value: string;
  label: string;
  /** What a screen reader says instead of the label. */
  spokenLabel?: string;
}

interface Entry<T, Spoken extends boolean> {
  read(page: SubCapabilityId): T;
  readSpoken: Spoken extends true ? (page: SubCapabilityId) => string : undefined;
}

type Entries = Record<string, Entry<string | ImageSource | readonly OptionItem[], boolean>>;

type Table<E extends Entries> = {
  readonly [K in keyof E]: E[K] extends Entry<infer T, boolean> ? T : never;
} & {
  readonly [K in keyof E as E[K] extends Entry<any, true> ? `${K & string}Accessibility` : never]: string;
};

/**
 * The texts and pictures of one page, each with the key that the editors know and its built-in default. Where an entry
 * has a spoken text, too, that is the property with `Accessibility` behind its name.
 *
 * Every read looks into memory, so views follow new content by themselves: copy no text into a constant.
 */
export function pageTexts<E extends Entries>(page: SubCapabilityId, entries: E): Table<E> {
  const table = {};
  for (const [name, entry] of Object.entries(entries)) {
    Object.defineProperty(table, name, { enumerable: true, get: () => entry.read(page) });
    const { readSpoken } = entry;
    if (!readSpoken) continue;
    Object.defineProperty(table, `${name}Accessibility`, { enumerable: true, get: () => readSpoken(page) });
  }
  return table as Table<E>;
}

type Spoken<S> = S extends string ? true : false;
type ItemList = 'texts' | 'ctas';

const itemOf = (page: SubCapabilityId, list: ItemList, key: string): TextItem | undefined =>
  contentStore.page(page)?.[list].get(key);

const imageOf = (page: SubCapabilityId, key: string): ImageItem | undefined => contentStore.page(page)?.images.get(key);

// An empty text is a value: only a missing one takes the default.
function entry<S extends string | undefined>(
  list: ItemList,
  field: keyof TextItem,
  key: string,
  fallback: string,
  spoken: S,
): Entry<string, Spoken<S>> {
  const readSpoken =
    spoken === undefined ? undefined : (page: SubCapabilityId) => itemOf(page, list, key)?.accessibilityText ?? spoken;
  return {
    read: page => itemOf(page, list, key)?.[field] ?? fallback,
    readSpoken: readSpoken as Entry<string, Spoken<S>>['readSpoken'],
  };
}

/** A text; the last argument is what a screen reader says instead. */
export const text = <S extends string | undefined = undefined>(key: string, fallback: string, spoken?: S) =>
  entry('texts', 'plainText', key, fallback, spoken as S);

export const html = <S extends string | undefined = undefined>(key: string, fallback: string, spoken?: S) =>
  entry('texts', 'htmlText', key, fallback, spoken as S);

/** The label of a button or link. */
export const cta = <S extends string | undefined = undefined>(key: string, fallback: string, spoken?: S) =>
  entry('ctas', 'plainText', key, fallback, spoken as S);

/** A text that is only spoken. */
export const spokenText = (key: string, fallback: string) =>
  entry('texts', 'accessibilityText', key, fallback, undefined);

export const spokenCta = (key: string, fallback: string) =>
  entry('ctas', 'accessibilityText', key, fallback, undefined);

export const image = <S extends string | undefined = undefined>(
  key: string,
  assetPath: string,
  spoken?: S,
): Entry<ImageSource, Spoken<S>> => {
  const readSpoken =
    spoken === undefined ? undefined : (page: SubCapabilityId) => imageOf(page, key)?.accessibilityText ?? spoken;
  return {
    read: page => {
      const path = imageOf(page, key)?.path;
      return { url: path ? EnvironmentEndpoints.contentBaseUrl + path : null, assetPath };
    },
    readSpoken: readSpoken as Entry<ImageSource, Spoken<S>>['readSpoken'],
  };
};

export const spokenImage = (key: string, fallback: string): Entry<string, false> => ({
  read: page => imageOf(page, key)?.accessibilityText ?? fallback,
  readSpoken: undefined,
});

type OptionList = (key: string, fallback: readonly OptionItem[]) => Entry<readonly OptionItem[], false>;

const optionList =
  (valueWithoutOne: (name: string) => string): OptionList =>
  (key, fallback) => ({
    read: page => {
      const found = contentStore.page(page)?.dropdowns.get(key)?.options ?? [];
      if (found.length === 0) return fallback;
      return found.map(({ name, value, accessibility }) => ({
        value: value ?? valueWithoutOne(name ?? ''),
        label: name ?? value ?? '',
        spokenLabel: accessibility || undefined,
      }));
    },
    readSpoken: undefined,
  });

/** What a drop-down offers; the built-in list where the content has none. The name of an entry can be its value, too. */
export const options = optionList(name => name);

/** The same for codes that the bank knows: an entry without one stands for nothing, as a hint does. */
export const codes = optionList(() => '');

/** For texts in which the bank's editors write a line break as a backslash and "n". */
export const withLineBreaks = (text: string): string => text.replaceAll('\\n', '\n');
