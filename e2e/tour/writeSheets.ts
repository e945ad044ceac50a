/*
 * Arranges screenshots in grids and saves each grid as a numbered PNG file. A call first deletes
 * the sheets that an earlier run saved under the same name, then fills one page again and again
 * with the next group of frames.
 */
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';

/**
 * Six columns of 320 px with their gaps and padding take 1990 px, just within the page of 2000 px.
 */
const COLUMNS = 6;
const PER_SHEET = 12;

const sheetFolder = path.resolve(import.meta.dirname, '../../.local/tour');

export interface Frame {
  title: string;
  picture: Buffer;
  problems: string[];
}

const figure = ({ title, picture, problems }: Frame) => `
  <figure>
    <figcaption style="color: ${problems.length > 0 ? '#c00' : '#000'}">${title}</figcaption>
    <img src="data:image/jpeg;base64,${picture.toString('base64')}">
  </figure>`;

/**
 * Saves the screenshots in images of up to twelve screens each. The name of a screen is red if the
 * screen has problems.
 */
export async function writeSheets(browser: Browser, name: string, frames: Frame[]): Promise<void> {
  mkdirSync(sheetFolder, { recursive: true });
  // Without this, a table that shrinks from 30 frames to 10 would keep its outdated sheets 2 and
  // 3. With no frames, the old sheets go and none is written.
  for (const old of readdirSync(sheetFolder)) {
    if (old.replace(/-\d+\.png$/, '') === name) rmSync(path.join(sheetFolder, old));
  }
  const page = await browser.newPage({ viewport: { width: 2000, height: 800 } });
  for (let first = 0; first < frames.length; first += PER_SHEET) {
    const shown = frames.slice(first, first + PER_SHEET);
    await page.setContent(`
      <style>
        main { display: inline-grid; grid-template-columns: repeat(${Math.min(COLUMNS, shown.length)}, 320px);
               gap: 10px; padding: 10px; background: #bbb; font: 13px sans-serif }
        figure, body { margin: 0 }
        figcaption { height: 32px; overflow-wrap: anywhere; align-content: end }
        img { width: 100%; display: block }
      </style>
      <main>${shown.map(figure).join('')}</main>`);
    // `first` is 0, 12, 24 and so on, which gives the numbers 1, 2, 3.
    const file = path.join(sheetFolder, `${name}-${first / PER_SHEET + 1}.png`);
    await page.locator('main').screenshot({ path: file });
  }
  await page.close();
}
