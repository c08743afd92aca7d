const readableContrast = 4.5;

/** How well white and this colour tell apart, from 1 (white itself) to 21 (black). Texts need 4.5. */
export function contrastWithWhite(color: string): number {
  const [red, green, blue] = channelsOf(color).map(toLight);
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

/** The colour itself where white reads well on it, or else the lightest darker shade that does. */
export function readableShade(color: string): string {
  const contrast = contrastWithWhite(color);
  if (contrast >= readableContrast) return color;
  // Dimming the light of all channels alike keeps the hue.
  const dimmed = (1.05 / readableContrast - 0.05) / (1.05 / contrast - 0.05);
  const channels = channelsOf(color).map(channel => Math.floor(fromLight(toLight(channel) * dimmed) * 255));
  return `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

const channelsOf = (color: string) => [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16));

const toLight = (channel: number) => {
  const value = channel / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};

const fromLight = (light: number) => (light <= 0.0031308 ? light * 12.92 : 1.055 * light ** (1 / 2.4) - 0.055);
