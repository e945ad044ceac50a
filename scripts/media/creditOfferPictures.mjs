// Writes the pictures of the credit offers: `npx node scripts/media/creditOfferPictures.mjs`. Each
// picture has three sizes, for screens with different pixel densities.
import { openBrowser } from '../../e2e/support/browser.ts';
import { pictogram } from './easel.mjs';

const SIZE = 64;
const MARGIN = 0.175;

const PICTURES = {
  'car-insurance': 'car',
  'bill-negotiation': 'lowerBills',
  'identity-protection': 'shield',
  'rewards-card': 'earnRewards',
  'credit-builder': 'scoreIncrease',
  'auto-refinance': 'refi',
  'student-refinance': 'studentLoanPayment',
};

const browser = await openBrowser();
for (const scale of [1, 2, 3]) {
  const page = await browser.newPage({
    viewport: { width: SIZE, height: SIZE },
    deviceScaleFactor: scale,
  });
  for (const [slug, name] of Object.entries(PICTURES)) {
    await page.setContent(`<body style="margin: 0">${pictogram(name, SIZE, MARGIN)}</body>`);
    const path = `service/domains/credit/pictures/${slug}${scale > 1 ? `@${scale}x` : ''}.png`;
    await page.screenshot({ path, omitBackground: true });
  }
}
await browser.close();
