import type { Font } from './Font';

let context: CanvasRenderingContext2D | null | undefined;

/** Returns the width of a text in px, without rendering it. */
export function measureWidth(text: string, font: Font = {}): number {
  context ??= document.createElement('canvas').getContext('2d');
  if (!context) return 0;
  const { fontSize = 14, fontFamily = 'sans-serif', fontWeight = '400' } = font;
  // Adds the page's fallback fonts, so that the width is also correct while the app's font is still
  // loading.
  context.font = `${fontWeight} ${fontSize}px "${fontFamily}", system-ui, sans-serif`;
  return context.measureText(text).width;
}
