/*
 * Translates the names of font families, weights and sizes into values for React Native styles or
 * CSS. `getFontCSS` formats the result of `getFontStyle`, so both draw on the same tables and a
 * change to a table reaches both.
 */
import { Platform, type TextStyle } from 'react-native';

export type FontFamily = 'ZUDO Text' | 'Dadezu Davidir' | 'Courier' | 'Redacted Script';
export type FontWeight = 'regular' | 'medium' | 'demibold' | 'bold';

interface FontRequest {
  family: FontFamily;
  weight?: FontWeight | undefined;
  style?: 'normal' | 'italic' | undefined;
}

interface FontStyle {
  fontFamily: string;
  fontWeight?: Exclude<TextStyle['fontWeight'], undefined>;
  fontStyle?: 'normal' | 'italic';
}

const WEIGHTS = { regular: '400', medium: '500', demibold: '600', bold: '700' } as const;

// Browsers need fallback fonts until the app's fonts are loaded.
const isWeb = Platform.OS === 'web';
/**
 * Only browsers accept a list of families, so the other platforms get a single name. For `ZUDO
 * Text` and `Dadezu Davidir`, the first name must equal a key of `fontFaces`, because the fonts
 * are registered under those keys. `Courier` has no entry there and relies on an installed font.
 */
const FAMILIES: Record<FontFamily, string> = {
  'ZUDO Text': isWeb ? 'ZUDO Text, system-ui, sans-serif' : 'ZUDO Text',
  'Dadezu Davidir': isWeb ? 'Dadezu Davidir, Georgia, serif' : 'Dadezu Davidir',
  Courier: isWeb ? 'Courier, Courier New, monospace' : 'monospace',
  'Redacted Script': isWeb ? 'ZUDO Text, system-ui, sans-serif' : 'ZUDO Text',
};

const SIZES = { small: 12, regular: 14, large: 16, headerTitle: 18 } as const;

export type FontSizeName = keyof typeof SIZES;

/** Returns the style for a font. A missing weight or style is inherited. */
export function getFontStyle({ family, weight, style }: FontRequest): FontStyle {
  const font: FontStyle = { fontFamily: FAMILIES[family] };
  // Leaves the property out if there is no weight, which `getFontCSS` relies on to omit the
  // declaration.
  if (weight) font.fontWeight = WEIGHTS[weight];
  if (style) font.fontStyle = style;
  return font;
}

/** Like `getFontStyle`, but returns CSS. */
export function getFontCSS(request: FontRequest): string {
  const { fontFamily, fontWeight, fontStyle } = getFontStyle(request);
  // Missing parts become empty strings and vanish when joined. On the web, `Courier` with the
  // weight `bold` gives `font-family: Courier, Courier New, monospace;font-weight: 700;`.
  return [
    `font-family: ${fontFamily};`,
    fontWeight ? `font-weight: ${fontWeight};` : '',
    fontStyle ? `font-style: ${fontStyle};` : '',
  ].join('');
}

/** Returns a text size in px. */
export const getFontSize = (name: FontSizeName): number => SIZES[name];

export const fontStyles = { getFontStyle, getFontCSS, getFontSize };
