// Renders the app's pictograms on colored backgrounds in a browser, and saves screenshots of them
// as picture files.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { openBrowser } from '../../e2e/support/browser.ts';
import { root } from '../lib/tools.mjs';

export const FILES = path.join(root, 'service/domains/media/files');

/**
 * The order matters: `pictogram` draws the layers in this order, so each one covers those before
 * it, and ink ends up on top. The keys are also the names that it looks up in the drawing files.
 */
const LAYERS = {
  white: '#FFF',
  panel: '#E7E2F2',
  shadow: '#1111111A',
  accent: '#FEE7E7',
  ink: '#111',
};
const GROUNDS = [
  ['#DCE9DF', '#BFD8C6'],
  ['#DDE7F3', '#C0D3EA'],
  ['#F6EBCB', '#EDD99C'],
  ['#F3E0D6', '#E9C6B4'],
];

/**
 * Returns a pictogram as SVG. The space on each side is `margin` times the pictogram's own size.
 */
export function pictogram(name, size, margin = 0) {
  const file = `${name[0].toUpperCase()}${name.slice(1)}.ts`;
  const source = readFileSync(
    path.join(root, 'app/component-library/pictograms/generated/drawings', file),
    'utf8',
  );
  const paths = Object.entries(LAYERS).map(([layer, fill]) => {
    // Takes the path data out of the source text without running the TypeScript. For `ink: 'M0 0'`
    // it captures `M0 0`, and a quoted key works, too. A layer that the drawing lacks gives
    // undefined and adds no path.
    const data = new RegExp(`\\b${layer}"?:\\s*['"]([^'"]+)`).exec(source)?.[1];
    return data ? `<path d="${data}" fill="${fill}" fill-rule="evenodd"/>` : '';
  });
  // The drawing is taken to be 80 units wide. With a margin of 0.175, the edge is 14 and the box
  // is `-14 -14 108 108`, so at a size of 64 the drawing itself covers about 47 pixels.
  const edge = 80 * margin;
  const box = [-edge, -edge, 80 + 2 * edge, 80 + 2 * edge].join(' ');
  return `<svg viewBox="${box}" width="${size}" height="${size}">${paths.join('')}</svg>`;
}

/**
 * Starts over after the last pair: index 5 gives the pair at position 1. Callers use the first
 * color of a pair as the lighter one.
 */
export const groundOf = (index) => GROUNDS[index % GROUNDS.length];

export const disc = (name, size, colour) =>
  `<div style="display:grid;place-items:center;flex:none;width:${size}px;height:${size}px;border-radius:50%;background:${colour}">${pictogram(name, size * 0.72)}</div>`;

/**
 * The painter keeps a single page for all its pictures, so callers must await each `paint` before
 * the next one, and call `close` at the end.
 */
export async function openEasel() {
  const font = readFileSync(
    path.join(root, 'node_modules/@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
    'base64',
  );
  const browser = await openBrowser();
  const page = await browser.newPage();
  // The dot after `<body>` is needed: browsers load a font only once some text uses it, and
  // without text the wait below could end before Inter is there. Later pictures replace only the
  // content of the body, so the font stays loaded.
  await page.setContent(`<style>@font-face { font-family: Inter; src: url(data:font/ttf;base64,${font}) }
    body { margin: 0; height: 100vh; display: flex; align-items: center; justify-content: center; font-family: Inter }</style><body>.`);
  await page.evaluate('document.fonts.ready');
  return {
    async paint(file, [width, height], style, html) {
      await page.setViewportSize({ width, height });
      await page.locator('body').evaluate(
        (body, content) => {
          // Assigning `cssText` drops all inline styles of the previous picture, so none of them
          // carry over.
          body.style.cssText = content.style;
          body.innerHTML = content.html;
        },
        { style, html },
      );
      await page.screenshot({ path: file });
    },
    close: () => browser.close(),
  };
}
