/*
 * Checks that colors shown together can be told apart, in the light and the dark theme. The tables
 * pair front colors with the grounds they appear on, separately for texts and graphics, because
 * each kind has its own minimum ratio. `flatten` turns them into single pairs, to which the test
 * adds the exceptions with a minimum for each scheme. It then resolves the token names through the
 * theme and collects every pair below its minimum. Only listed pairs are checked, so a new
 * combination of colors must be added here.
 */
import { chipVariantConfig } from '../chip/chipVariantConfig';
import { getContrastRatio } from '../resolvers/getContrastRatio';
import { darkModeTheme } from '../theme/darkModeTheme';
import { lightModeTheme } from '../theme/lightModeTheme';
import type { ColorName } from './ColorName';

/**
 * A ratio equal to the minimum passes, because only smaller ones are reported.
 */
const TEXT = 4.5;
const GRAPHICS = 3;

/**
 * Each front is checked on each ground of the same pair: the first entry of `texts` has 2 fronts
 * and 5 grounds and gives 10 checks.
 */
type Pair = [front: ColorName[], grounds: ColorName[]];

const PAGES: ColorName[] = [
  'qz-color-surface-default',
  'qz-color-surface-subtle',
  'qz-color-fill-default',
  'qz-color-fill-subtle',
  'qz-color-fill-accent',
];
/**
 * Leaves out the subtle and accent fills that `PAGES` has. A color listed only with `CARDS` is not
 * checked on those two, so move it to `PAGES` before using it there.
 */
const CARDS: ColorName[] = [
  'qz-color-surface-default',
  'qz-color-surface-subtle',
  'qz-color-fill-default',
];
/**
 * A front must have enough contrast with both ends, not just with one of them.
 */
const COVER: ColorName[] = ['qz-color-surface-sunbeam-start', 'qz-color-surface-sunbeam-end'];
/**
 * The first three are the backgrounds in `toastThemeConfig`, and toasts put the `alwaysDark` text
 * and icon colors on them in both schemes.
 */
const LIGHT_PANELS: ColorName[] = [
  'qz-color-fill-semantic-info-subtle',
  'qz-color-fill-semantic-success-subtle',
  'qz-color-fill-semantic-systemWarning-subtle',
  'qz-color-fill-semantic-metricWarning-subtle',
];

/**
 * Held to `TEXT`. A front may appear in several entries, each with its own grounds, so that it is
 * not tested on a ground where it is not used.
 */
const texts: Pair[] = [
  [['qz-color-text-default', 'qz-color-text-subtle'], PAGES],
  [
    [
      'qz-color-text-brand',
      'qz-color-text-brand-bold',
      'qz-color-text-data',
      'qz-color-text-disabled',
      'qz-color-text-ignored',
      'qz-color-text-premium',
      'qz-color-text-semantic-info',
      'qz-color-text-semantic-metricWarning',
      'qz-color-text-semantic-success',
      'qz-color-text-semantic-systemWarning',
      'qz-component-input-text-error',
      'qz-component-link-text-primary-pressed',
      'qz-component-tabBar-text-selected',
    ],
    CARDS,
  ],
  [['qz-color-text-placeholder'], ['qz-component-input-fill-default']],
  [['qz-color-text-alwaysLight', 'qz-color-text-alwaysLight-subtle'], COVER],
  [['qz-component-link-text-primaryOnDark-pressed'], COVER],
  [['qz-color-text-alwaysDark'], ['qz-color-fill-alwaysLight', ...LIGHT_PANELS]],
  [
    ['qz-color-text-inverse'],
    [
      'qz-component-button-fill-primary-enabled',
      'qz-component-chip-fill-primary',
      'qz-color-fill-bold',
    ],
  ],
  [
    ['qz-color-text-alwaysLight'],
    ['qz-component-button-fill-primary-pressed', 'qz-color-fill-semantic-info'],
  ],
  [['qz-color-text-alwaysDark'], ['qz-component-button-fill-primaryOnDark-pressed']],
  [
    ['qz-color-text-default'],
    ['qz-component-button-fill-secondary-pressed', 'qz-component-chip-fill-secondary'],
  ],
  [
    ['qz-component-button-text-warning'],
    ['qz-component-button-fill-warning-enabled', 'qz-component-button-fill-warning-pressed'],
  ],
  [['qz-component-sectionHeader-text-info'], ['qz-component-sectionHeader-fill-info']],
  [['qz-component-sectionHeader-text-success'], ['qz-component-sectionHeader-fill-success']],
  [
    ['qz-component-sectionHeader-text-metricWarning'],
    ['qz-component-sectionHeader-fill-metricWarning'],
  ],
  [
    ['qz-component-sectionHeader-text-systemWarning'],
    ['qz-component-sectionHeader-fill-systemWarning'],
  ],
  [
    ['qz-component-sectionHeader-text-description'],
    [
      'qz-component-sectionHeader-fill-primary',
      'qz-component-sectionHeader-fill-info',
      'qz-component-sectionHeader-fill-success',
      'qz-component-sectionHeader-fill-metricWarning',
      'qz-component-sectionHeader-fill-systemWarning',
    ],
  ],
];

/**
 * Icons, borders, chart colors and fills that must stand out from what is behind them, held to the
 * lower minimum `GRAPHICS`.
 */
const graphics: Pair[] = [
  [['qz-color-icon-default', 'qz-color-icon-subtle'], PAGES],
  [
    [
      'qz-color-border-bold',
      'qz-color-icon-brand',
      'qz-color-icon-disabled',
      'qz-color-icon-premium',
      'qz-color-icon-semantic-metricWarning',
      'qz-color-icon-semantic-success',
      'qz-color-icon-semantic-systemWarning',
      'qz-color-fill-bold',
      'qz-color-data-primary',
      'qz-color-data-secondary',
      'qz-component-spinner-fill-warning',
      'qz-component-switch-fill-track',
      'qz-component-progressBar-fill-primary',
      'qz-component-progressBar-fill-warning',
      'qz-component-tabBar-icon-selected',
    ],
    CARDS,
  ],
  // Despite its name, this icon color is also the outline of input fields.
  [['qz-color-icon-placeholder'], ['qz-component-input-fill-default', ...CARDS]],
  [['qz-color-icon-alwaysLight', 'qz-color-border-alwaysLight'], COVER],
  [['qz-color-icon-alwaysDark'], LIGHT_PANELS],
  [
    ['qz-color-border-semantic-systemWarning'],
    ['qz-component-button-fill-warning-enabled', ...CARDS],
  ],
  [['qz-component-spinner-fill-secondary'], ['qz-component-button-fill-primary-enabled']],
];

// Leaves out translucent chips. They appear on colored backgrounds, but the test would blend them
// with the page's color.
const CHIPS = Object.values(chipVariantConfig).filter(
  ({ background }) => background !== 'qz-color-fill-translucent',
);

// Each chip is checked only on its own background, so the pairs are built one by one rather than
// by listing all chips in a single pair, which would cross every text with every background. A new
// chip variant is included without a change here, unless its background is the translucent one.
texts.push(...CHIPS.map(({ text, background }): Pair => [[text], [background]]));
// The error color is also in `texts`, where it needs 4.5 on `CARDS`. On the input's fill it is
// checked only here, at 3.
graphics.push(
  ...CHIPS.map(({ icon, background }): Pair => [[icon], [background]]),
  // The outline of a field that has the focus or an error.
  [
    ['qz-color-border-bold', 'qz-component-input-text-error'],
    ['qz-component-input-fill-default', ...CARDS],
  ],
);

/**
 * Colors that may have less contrast: the cursor in a field and the number on a badge. Users still
 * see the field's outline and the badge's icon.
 */
const EXCEPTIONS: [front: ColorName, ground: ColorName, light: number, dark: number][] = [
  ['qz-component-input-cursor-ios', 'qz-component-input-fill-default', 2.6, GRAPHICS],
  ['qz-color-text-brand', 'qz-color-fill-alwaysLight', TEXT, 3.3],
];

/**
 * Puts the minimum into each pair, so that texts, graphics and exceptions can share one list and
 * one filter.
 */
const flatten = (pairs: Pair[], minimum: number) =>
  pairs.flatMap(([fronts, grounds]) =>
    fronts.flatMap((front) => grounds.map((ground) => ({ front, ground, minimum }))),
  );

test.each([lightModeTheme, darkModeTheme])(
  'in the $colorScheme color scheme, colors that are used together have enough contrast',
  (theme) => {
    // Serves as the backdrop for translucent colors, whose contrast depends on what lies behind
    // them.
    const page = theme.color('qz-color-surface-default');
    // The minimum depends on the scheme: the cursor needs 2.6 in light mode but the usual 3 in
    // dark mode, and the brand text needs 4.5 in light mode but 3.3 in dark mode.
    const exceptions = EXCEPTIONS.map(([front, ground, light, dark]) => ({
      front,
      ground,
      minimum: theme.colorScheme === 'dark' ? dark : light,
    }));
    const tooFaint = [...flatten(texts, TEXT), ...flatten(graphics, GRAPHICS), ...exceptions]
      .map((pair) => ({
        ...pair,
        ratio: getContrastRatio(theme.color(pair.front), theme.color(pair.ground), page),
      }))
      .filter(({ ratio, minimum }) => ratio < minimum);
    // Compares the whole list rather than its length, so a failure prints each pair that is too
    // faint, with its ratio and minimum.
    expect(tooFaint).toEqual([]);
  },
);
