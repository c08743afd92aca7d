import { decimal, listOf, nested, orElse, type RecordOf, record, text } from '@/core/records/record';
import { filePath } from '../documents/fields';

const IconMetadata = record('IconMetadata', {
  defaultOpacity: orElse(decimal(), 1),
  defaultHeight: orElse(decimal(), 48),
  defaultWidth: orElse(decimal(), 48),
  paddingTop: decimal(),
  paddingLeft: decimal(),
  paddingRight: decimal(),
  paddingBottom: decimal(),
});

/** The server's picture for an icon. Without a path the picture built into the app is shown. */
export const RemoteIcon = record('RemoteIcon', {
  iconId: text(),
  path: filePath('iconUrl'),
  accessibilityText: text(),
  screenHintText: text(),
  metadata: nested(IconMetadata),
});
export type RemoteIcon = RecordOf<typeof RemoteIcon>;

const IconShapesMetadata = record('IconShapesMetadata', {
  circleRadius: orElse(decimal(), 40),
  borderRadius: orElse(decimal(), 40),
});

export const RemoteIconList = record('RemoteIconList', {
  icons: listOf(RemoteIcon),
  shapesMetadata: nested(IconShapesMetadata),
});
export type RemoteIconList = RecordOf<typeof RemoteIconList>;
