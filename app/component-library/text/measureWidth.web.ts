import type { Font } from './Font';

let context: CanvasRenderingContext2D | null | undefined;

/** The width in px of a text in a font, without drawing it on the screen. */
export function measureWidth(text: string, font: Font = {}): number {
  context ??= document.createElement('canvas').getContext('2d');
  if (!context) return 0;
  const { fontSize = 14, fontFamily = 'sans-serif', fontWeight = '400' } = font;
  // The stand-in is what the page draws with until the typeface has arrived.
  context.font = `${fontWeight} ${fontSize}px "${fontFamily}", system-ui, sans-serif`;
  return context.measureText(text).width;
}
