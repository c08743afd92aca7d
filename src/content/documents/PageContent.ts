import { listOf, optionalInteger, type RecordOf, record, text } from '@/core/records/record';
import { byId, filePath, htmlText, words } from './fields';

/** The words for one place of a page: a text or the label of a button or link. */
export const TextItem = record('TextItem', {
  id: text(),
  plainText: words(),
  htmlText: htmlText('htmlText'),
  accessibilityText: words(),
});
export type TextItem = RecordOf<typeof TextItem>;

export const ImageItem = record('ImageItem', {
  id: text('imageId'),
  /** The picture's path on the content server. */
  path: filePath('imageUrl'),
  accessibilityText: words(),
});
export type ImageItem = RecordOf<typeof ImageItem>;

const DropdownOption = record('DropdownOption', {
  index: optionalInteger(),
  name: words(),
  value: words(),
  accessibility: words(),
});

const Dropdown = record('Dropdown', {
  id: text(),
  accessibility: words(),
  options: listOf(DropdownOption, 'list'),
});

/** What a page shows, by the keys that the page knows its texts and pictures by. */
export const PageContent = record('PageContent', {
  /** The page's wire name. */
  subCapabilityId: text(),
  texts: byId(TextItem, 'text'),
  ctas: byId(TextItem, 'cta'),
  images: byId(ImageItem, 'images'),
  dropdowns: byId(Dropdown, 'dropdown'),
});
export type PageContent = RecordOf<typeof PageContent>;
