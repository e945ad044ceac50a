import { parseColor, type Rgba } from './parseColor';

const WHITE: Rgba = { r: 255, g: 255, b: 255, a: 1 };

const over = (top: Rgba, bottom: Rgba): Rgba => ({
  r: top.r * top.a + bottom.r * (1 - top.a),
  g: top.g * top.a + bottom.g * (1 - top.a),
  b: top.b * top.a + bottom.b * (1 - top.a),
  a: 1,
});

function linear(value: number): number {
  const part = value / 255;
  return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
}

/** Returns the relative luminance as defined by WCAG, from 0 (black) to 1 (white). */
export const getLuminance = ({ r, g, b }: Rgba): number =>
  0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b);

/**
 * Returns the WCAG contrast ratio (1 to 21) of a color against its background. If the background is
 * translucent, also pass the layers behind it, from top to bottom. The last layer lies on white.
 */
export function getContrastRatio(foreground: string, ...layers: string[]): number {
  const below = layers.reduceRight<Rgba>(
    (bottom, layer) => over(parseColor(layer) ?? WHITE, bottom),
    WHITE,
  );
  const front = over(parseColor(foreground) ?? WHITE, below);
  const [one, other] = [getLuminance(front), getLuminance(below)];
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
}
