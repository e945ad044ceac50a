/*
 * Builds a theme's color function, with the methods that derive new colors attached to it. The
 * functions take the theme as `this`, so they work only once bound or called with `call`. A
 * derived color is resolved to a color value, parsed, changed and formatted again.
 */
import type { ColorFamily, Theme } from '../theme/Theme';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { bindResolver } from './bindResolver';
import { formatColor } from './formatColor';
import { parseColor, type Rgba } from './parseColor';
import { resolveColor } from './resolveColor';
import { scaleLightness } from './scaleLightness';

function color(this: Theme, name: AnyColor): RawColor {
  return resolveColor(name, () => this);
}

/** Applies `change` to a color. An invalid color stays unchanged, and an error is logged. */
function derive(theme: Theme, name: AnyColor, change: (parsed: Rgba) => Rgba): RawColor {
  const resolved = resolveColor(name, () => theme);
  const parsed = parseColor(resolved);
  return parsed ? formatColor(change(parsed)) : resolved;
}

/**
 * The ratio is relative to the present lightness: 0.5 turns a lightness of 0.4 into 0.6, while
 * black stays black because its lightness is 0.
 */
function lighten(this: Theme, name: AnyColor, ratio: number): RawColor {
  return derive(this, name, (parsed) => scaleLightness(parsed, 1 + ratio));
}

function darken(this: Theme, name: AnyColor, ratio: number): RawColor {
  return derive(this, name, (parsed) => scaleLightness(parsed, 1 - ratio));
}

function fade(this: Theme, name: AnyColor, ratio: number): RawColor {
  return derive(this, name, (parsed) => ({
    ...parsed,
    a: Math.min(Math.max(parsed.a * (1 - ratio), 0), 1),
  }));
}

/**
 * Passes the resolved `base` on, which the other methods accept as a plain color value. An opaque
 * base gets an alpha of 0.21 in `faded`.
 */
function modColors(this: Theme, name: AnyColor): ColorFamily {
  const base = resolveColor(name, () => this);
  return {
    base,
    light: lighten.call(this, base, 0.2),
    faded: fade.call(this, base, 0.79),
    darken: darken.call(this, base, 0.2),
  };
}

export const bindColorResolver = (theme: Theme) =>
  bindResolver(theme, color, { darken, fade, lighten, modColors });
