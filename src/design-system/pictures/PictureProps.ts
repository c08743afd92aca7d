import type { ImageStyle, StyleProp } from 'react-native';

/** How a picture fills a box of other proportions. */
export type Fit = 'contain' | 'cover' | 'fill';

export interface PictureProps {
  /** An address or a file of the app. */
  source: { uri: string } | number;
  fit?: Fit;
  /** Draws the whole picture in one colour. */
  tint?: string;
  style?: StyleProp<ImageStyle>;
  /** What a screen reader says. */
  'aria-label'?: string;
  testID?: string;
  onLoad?(): void;
  onError?(): void;
}
