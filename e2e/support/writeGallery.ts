/*
 * Takes a screenshot of each gallery section in every chosen combination of color scheme, width
 * and text scale. The views run one after another in a single browser, each on its own page that
 * is closed before the next one opens. An optional family name and `--quick` on the command line
 * narrow the run.
 */
import path from 'node:path';
import { openBrowser } from './browser.ts';
import { openGallery, serveGallery, type GalleryView } from './gallery.ts';

const root = path.resolve(import.meta.dirname, '../..');
const [family] = process.argv.slice(2).filter((argument) => !argument.startsWith('--'));
const isQuick = process.argv.includes('--quick');

const SCHEMES = ['light', 'dark'] as const;
const WIDTHS = isQuick ? [412] : [360, 412, 600];
const TEXT_SCALES = isQuick ? [1] : [1, 1.118, 2];

const WHOLE_PAGE = 12_000;

/**
 * Gives 2 × 3 × 3 = 18 views, or 2 with `--quick`.
 */
const views: GalleryView[] = SCHEMES.flatMap((scheme) =>
  WIDTHS.flatMap((width) =>
    TEXT_SCALES.map((textScale) => ({ scheme, width, textScale, ...(family && { family }) })),
  ),
);

const gallery = await serveGallery(path.resolve(root, process.env.GALLERY_ROOT ?? 'dist/gallery'));
const browser = await openBrowser();
for (const view of views) {
  const page = await openGallery(browser, gallery.url, view);
  // Makes the window high enough for the whole gallery, because a screenshot contains only what is
  // visible.
  await page.setViewportSize({ width: view.width, height: WHOLE_PAGE });
  for (const section of await page.getByTestId(/^gallery-/).all()) {
    // For example, `gallery-a/b` becomes `gallery-a-b`, so that a slash cannot add a folder to the
    // path.
    const name = (await section.getAttribute('data-testid'))?.replace(/\W+/g, '-').toLowerCase();
    const file = `${name}-${view.scheme}-${view.width}-${view.textScale}.png`;
    await section.screenshot({ path: path.join(root, '.local/gallery', file) });
  }
  await page.close();
}
await browser.close();
gallery.close();
console.log('The pictures are in .local/gallery');
