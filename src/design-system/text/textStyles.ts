import type { TextStyle } from 'react-native';
import { fontFamily } from '../fonts/fontFamily';
import { DesignSizeScaling } from '../scaling/DesignSizeScaling';

export type FontWeight = 400 | 500 | 600 | 700;

const row = (size: number, weight: FontWeight, letterSpacing: number) => ({ size, weight, letterSpacing });

const rows = {
  headline1: row(64, 700, -0.5),
  headline2: row(48, 700, -0.5),
  headline3: row(40, 700, -0.2),
  headline4: row(32, 700, 0),
  headline5: row(28, 700, 0),
  headline6: row(24, 700, 0.5),
  headline7: row(20, 700, 0.5),
  headline8: row(18, 700, 0),
  headline9: row(16, 700, 0),
  headline10: row(14, 700, 0.5),
  subtitle1: row(18, 600, 0),
  subtitle2: row(16, 600, 0),
  subtitle3: row(16, 500, 0),
  bodyText1: row(14, 400, 0.5),
  bodyText2: row(12, 400, 0.5),
  bodyText3: row(16, 400, 0),
  buttonLabel: row(16, 700, 0.5),
};

export type TesselTextStyleToken = keyof typeof rows;

export interface TextStyleChanges {
  /** In the units of the design. */
  size?: number;
  weight?: FontWeight;
  letterSpacing?: number;
}

/** One of the design's text styles, scaled for this screen. Call it while drawing. */
export function textStyle(token: TesselTextStyleToken, changes: TextStyleChanges = {}): TextStyle {
  const row = rows[token];
  const { size = row.size, weight = row.weight, letterSpacing = row.letterSpacing } = changes;
  const fontSize = DesignSizeScaling.scaledText(size);
  // Whole, or long lists in browsers would lay each row over a bit of the last one, and over the line below it.
  const lineHeight = Math.round(fontSize * 1.4);
  return { fontFamily, fontSize, fontWeight: weight, letterSpacing, lineHeight };
}

export const textStyleTokens = Object.keys(rows) as TesselTextStyleToken[];
