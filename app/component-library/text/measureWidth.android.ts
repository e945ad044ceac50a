import type { Font } from './Font';

// The widths of the characters from space to `~` in the app's font, in hundredths of the font size.
// Android itself measures a text only during layout, but callers need the width earlier.
const WIDTHS =
  '28 29 47 63 64 98 64 30 36 36 50 66 29 46 29 36 63 63 63 63 65 63 63 63 63 63 29 30 66 66 66 51 ' +
  '97 69 65 73 72 60 59 75 74 27 57 67 57 90 75 76 64 76 64 64 65 74 69 99 68 68 63 36 36 36 47 46 ' +
  '32 56 61 57 61 58 37 61 59 24 24 55 24 88 59 60 61 61 38 53 33 59 56 82 55 56 55 43 33 43 66';
const ADVANCES = WIDTHS.split(' ').map(Number);

const FIRST = 32;
const OTHER_LETTER = 62;
const WIDE = 100;
const WIDE_SCRIPTS = 0x1100;

/** Returns the width of a text in px, without rendering it. */
export function measureWidth(text: string, { fontSize = 14 }: Font = {}): number {
  let hundredths = 0;
  for (const character of text) {
    const code = character.codePointAt(0) ?? 0;
    hundredths += ADVANCES[code - FIRST] ?? (code < WIDE_SCRIPTS ? OTHER_LETTER : WIDE);
  }
  return (hundredths / 100) * fontSize;
}
