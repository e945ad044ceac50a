// `npm run tour` opens every screen, and writes pictures of them to `.local/tour`.
// `npm run tour budget` opens only the screens in `e2e/tour/tables/budget.ts`.
// `npm run tour -- Grow_Assets --light` opens a single screen in one color scheme.
import { buildDraft } from './lib/bundles.mjs';
import { generate, install, run } from './lib/tools.mjs';

const args = process.argv.slice(2);
const words = args.filter((argument) => !argument.startsWith('--'));
const views = ['light', 'dark'].filter((view) => args.includes(`--${view}`));

await install();
await generate();
const env = {
  WEB_ROOT: await buildDraft(),
  TOUR_WORDS: words.join(),
  TOUR_VIEWS: views.join() || 'light,dark',
  TOUR_PICTURES: '1',
  TOUR_PHONES: words.length > 0 ? '1' : '2',
};
const { code, output } = await run(
  [
    '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
    '--test',
    '--test-reporter=spec',
    'e2e/tour/tour.test.ts',
  ],
  { env, show: true },
);
const hasOpened = !/^ℹ suites 0$/m.test(output);
if (hasOpened) console.log('The contact sheets are in .local/tour');
process.exit(code);
