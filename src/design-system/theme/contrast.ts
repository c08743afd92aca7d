import { colors } from './colors';

const readableContrast = 4.5;

/** How well white and this colour tell apart, from 1 (white itself) to 21 (black). Texts need 4.5. */
export const contrastWithWhite = (color: string) => 1.05 / (luminanceOf(color) + 0.05);

/** The colour itself where it reads well on white, or else the lightest shade that does. */
export function readableShade(color: string): string {
  if (contrastWithWhite(color) >= readableContrast) return color;
  // Grey would look switched off.
  return hasHue(color) ? dimmedForWhite(color) : colors.textCharcoal;
}

/** The colour as it is, and whatever reads best on it. */
export function groundAndText(color: string): { ground: string; text: string } {
  const contrast = contrastWithWhite(color);
  if (contrast >= readableContrast) return { ground: color, text: colors.white };
  if (contrastWithWhite(colors.ink) / contrast >= readableContrast) return { ground: color, text: colors.ink };
  // Neither of them quite reads: white does after a touch that nobody sees.
  return { ground: dimmedForWhite(color), text: colors.white };
}

/** Dimming the light of all channels alike keeps the hue. */
function dimmedForWhite(color: string): string {
  const share = (1.05 / readableContrast - 0.05) / luminanceOf(color);
  const channels = channelsOf(color).map(channel => Math.floor(fromLight(toLight(channel) * share) * 255));
  return `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

function luminanceOf(color: string): number {
  const [red, green, blue] = channelsOf(color).map(toLight);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function hasHue(color: string): boolean {
  const channels = channelsOf(color);
  return Math.min(...channels) < 0.9 * Math.max(...channels);
}

const channelsOf = (color: string) => [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16));

const toLight = (channel: number) => {
  const value = channel / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};

const fromLight = (light: number) => (light <= 0.0031308 ? light * 12.92 : 1.055 * light ** (1 / 2.4) - 0.055);
