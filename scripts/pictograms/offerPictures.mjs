// Writes the pictures of the credit offers, at three scales, from the app's pictograms.
import { readFileSync } from 'node:fs';
import { openBrowser } from '../../e2e/support/browser.ts';

/**
 * Maps the name of each image file to a generated drawing. The generator has to run first, because
 * a missing drawing makes `readFileSync` throw.
 */
const PICTURES = {
  'car-insurance': 'Car',
  'bill-negotiation': 'LowerBills',
  'identity-protection': 'Shield',
  'rewards-card': 'EarnRewards',
  'credit-builder': 'ScoreIncrease',
  'auto-refinance': 'Refi',
  'student-refinance': 'StudentLoanPayment',
};
/**
 * The order matters: later SVG paths cover earlier ones, so `white` is at the back and `ink` in
 * front.
 */
const FILLS = {
  white: '#FFFFFF',
  panel: '#E7E2F2',
  shadow: '#1111111A',
  accent: '#FEE7E7',
  ink: '#111111',
};

function toSvg(name) {
  const source = readFileSync(
    `app/component-library/pictograms/generated/drawings/${name}.ts`,
    'utf8',
  );
  const paths = Object.entries(FILLS).map(([layer, fill]) => {
    // A layer that is absent or empty does not match, and `?.` turns that into undefined, so no
    // path is written for it.
    const outline = new RegExp(`${layer}:\\s*'([^']+)'`).exec(source)?.[1];
    return outline ? `<path d="${outline}" fill="${fill}" fill-rule="evenodd"/>` : '';
  });
  // The view box runs from -14 to 94, which puts a margin of 14 around a drawing that spans 0 to
  // 80.
  return `<svg width="64" height="64" viewBox="-14 -14 108 108">${paths.join('')}</svg>`;
}

const browser = await openBrowser();
for (const scale of [1, 2, 3]) {
  const page = await browser.newPage({
    viewport: { width: 64, height: 64 },
    deviceScaleFactor: scale,
  });
  for (const [slug, name] of Object.entries(PICTURES)) {
    await page.setContent(`<body style="margin: 0">${toSvg(name)}</body>`);
    const path = `service/domains/credit/pictures/${slug}${scale > 1 ? `@${scale}x` : ''}.png`;
    await page.screenshot({ path, omitBackground: true });
  }
}
await browser.close();
