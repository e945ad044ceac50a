// Writes the icons of the offers from the app's pictograms:
// `npx node scripts/media/offerIcons.mjs`.
import { openBrowser } from '../../e2e/support/browser.ts';
import { OFFER_ICONS } from '../../service/domains/offers/offerIcons.ts';
import { pictogram } from './easel.mjs';

const SIZE = 144;

const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const [file, name] of Object.entries(OFFER_ICONS)) {
  await page.setContent(`<body style="margin: 0; display: grid">${pictogram(name, SIZE)}</body>`);
  const path = `service/domains/offers/icons/${file}.png`;
  await page.screenshot({ path, omitBackground: true });
}
await browser.close();
