/*
 * Draws four screens of the app side by side and saves them as one WebP image. `takePictures`
 * visits the screens one after another on a single phone, and `setSideBySide` lays out the
 * resulting JPEG pictures in a new page and captures that. The browser stays open across both and
 * is closed at the end, even after an error.
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { openBrowser } from '../support/browser.ts';
import { openHandset } from './handset.ts';
import { openHousehold } from './household.ts';
import type { Visit } from './Stop.ts';
import { visit } from './visit.ts';

const FILE = path.resolve(import.meta.dirname, '../../docs/screens.webp');

/**
 * The order of the entries is the order of the pictures from left to right.
 */
const SCREENS: Record<string, Visit> = {
  Home_Dashboard: { variants: { streaks: 'off' } },
  Recurring_Upcoming: { steps: [{ link: '/dashboard/recurring' }] },
  Home_Spending: { steps: [{ open: 'Home_Spending', params: {} }, { press: 'View my spending' }] },
  Grow_Summary: { steps: [{ link: '/dashboard/grow' }] },
};

async function takePictures(browser: Browser): Promise<Buffer[]> {
  const handset = await openHandset(browser, 'light', {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
  });
  const household = await openHousehold(handset);
  try {
    const pictures: Buffer[] = [];
    for (const [route, stop] of Object.entries(SCREENS)) {
      const { picture, problems } = await visit(household, route, stop);
      // `visit` returns a picture of a screen without problems only if `TOUR_PICTURES` is set.
      // Without it, the script stops here at the first screen.
      if (!picture || problems.length > 0) throw new Error(`${route}: ${problems.join('\n')}`);
      pictures.push(picture);
    }
    return pictures;
  } finally {
    // Closes only the phone, because the browser is still needed to combine the pictures.
    await handset.page.context().close();
    await household.close();
  }
}

/**
 * Puts the pictures next to each other on a transparent background, which suits light and dark
 * pages.
 */
async function setSideBySide(browser: Browser, pictures: Buffer[]): Promise<Buffer> {
  // Four pictures of 464 px with their borders and three gaps of 32 px take 1952 px, so the row
  // fits this width.
  const page = await browser.newPage({ viewport: { width: 2000, height: 1100 } });
  await page.setContent(`
    <style>
      main { display: inline-flex; gap: 32px }
      img { width: 460px; border: 2px solid #8885; border-radius: 36px }
    </style>
    <main>${pictures.map((picture) => `<img src="data:image/jpeg;base64,${picture.toString('base64')}">`).join('')}</main>`);
  const clip = await page.locator('main').boundingBox();
  // Takes the screenshot with a command of the browser, because Playwright cannot save WebP files.
  // These are much smaller than PNG files.
  const tools = await page.context().newCDPSession(page);
  // Without this, the browser would paint white behind the page, also in the gaps and around the
  // rounded corners.
  await tools.send('Emulation.setDefaultBackgroundColorOverride', {
    color: { r: 0, g: 0, b: 0, a: 0 },
  });
  const { data } = await tools.send('Page.captureScreenshot', {
    format: 'webp',
    quality: 88,
    clip: { ...clip!, scale: 1 },
  });
  return Buffer.from(data, 'base64');
}

const browser = await openBrowser();
try {
  writeFileSync(FILE, await setSideBySide(browser, await takePictures(browser)));
  console.log(`Wrote ${path.relative(process.cwd(), FILE)}`);
} finally {
  await browser.close();
}
