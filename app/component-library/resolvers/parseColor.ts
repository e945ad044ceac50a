/** Red, green and blue from 0 to 255, alpha from 0 to 1. */
export interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

const NUMBER = '[+-]?(?:\\d+\\.?\\d*|\\.\\d+)(?:e[+-]?\\d+)?';
const HEX = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const RGB = pattern('rgba?', `(${NUMBER}%?)`, `(${NUMBER}%?)`, `(${NUMBER}%?)`);
const HSL = pattern('hsla?', `(${NUMBER})(?:deg)?`, `(${NUMBER})%`, `(${NUMBER})%`);

function pattern(name: string, ...channels: string[]): RegExp {
  const separator = '(?:\\s*,\\s*|\\s+)';
  const alpha = `(?:\\s*[,/]\\s*(${NUMBER}%?))?`;
  return new RegExp(`^${name}\\(\\s*${channels.join(separator)}${alpha}\\s*\\)$`, 'i');
}

const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), max);

const channel = (text: string, max: number) =>
  clamp(text.endsWith('%') ? (parseFloat(text) / 100) * max : parseFloat(text), max);

/**
 * Expects the hue in degrees, and the saturation and lightness as fractions. The results range from
 * 0 to 255.
 */
export function hslToRgb(h: number, s: number, l: number): Pick<Rgba, 'r' | 'g' | 'b'> {
  const hue = ((h % 360) + 360) % 360;
  const amplitude = s * Math.min(l, 1 - l);
  const at = (offset: number) => {
    const k = (offset + hue / 30) % 12;
    return 255 * (l - amplitude * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return { r: at(0), g: at(8), b: at(4) };
}

/**
 * Reads a color in hex, `rgb()` or `hsl()` notation, or `transparent`. Returns null for any other
 * text, such as `red`.
 */
export function parseColor(text: string): Rgba | null {
  if (text === 'transparent') return { r: 0, g: 0, b: 0, a: 0 };

  const hex = HEX.exec(text)?.[1];
  if (hex !== undefined) {
    const long = hex.length <= 4 ? hex.replace(/./g, '$&$&') : hex;
    const byte = (index: number) => parseInt(long.slice(index, index + 2), 16);
    return { r: byte(0), g: byte(2), b: byte(4), a: long.length === 8 ? byte(6) / 255 : 1 };
  }

  const rgb = RGB.exec(text);
  if (rgb) {
    const [, r = '0', g = '0', b = '0', a = '1'] = rgb;
    return { r: channel(r, 255), g: channel(g, 255), b: channel(b, 255), a: channel(a, 1) };
  }

  const hsl = HSL.exec(text);
  if (hsl) {
    const [, h = '0', s = '0', l = '0', a = '1'] = hsl;
    const colour = hslToRgb(parseFloat(h), channel(`${s}%`, 1), channel(`${l}%`, 1));
    return { ...colour, a: channel(a, 1) };
  }

  return null;
}
