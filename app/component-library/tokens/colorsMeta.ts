/*
 * Adds a description to some of the color tokens; every other key of `colorsLight` gets an empty
 * object.
 */
import { colorsLight } from './colorsLight';
import { describeTokens } from './describeTokens';

/**
 * The `PURE` mark lets a bundler drop the call, and the texts with it, if nothing uses the result.
 */
export const colorsMeta = /* @__PURE__ */ describeTokens(colorsLight, {
  'qz-color-surface-sunbeam-start': 'The cover: top of the home tabs and sign-in only.',
  'qz-color-surface-subtle': 'The page that cards lie on.',
  'qz-color-fill-default': 'The card.',
  'qz-color-fill-accent': 'A disc or band on a card.',
  'qz-color-fill-bold': 'What is pressed or chosen.',
  'qz-color-border-bold': 'The line that rules off a total, and the border of what is chosen.',
  'qz-color-data-primary': 'Data of the current period in charts.',
  'qz-color-text-semantic-success': 'Money in.',
  'qz-color-text-semantic-metricWarning': 'Overspent.',
  'qz-color-text-semantic-systemWarning': 'Something asks for a repair.',
});
