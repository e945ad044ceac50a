/*
 * Describes what each corner radius is for; all four tokens have a text, and the `PURE` mark lets
 * a bundler drop them if unused.
 */
import { describeTokens } from './describeTokens';
import { dimensionsDefault } from './dimensionsDefault';

export const dimensionsMeta = /* @__PURE__ */ describeTokens(dimensionsDefault, {
  'qz-dimension-border-radius-small': 'Tags.',
  'qz-dimension-border-radius-medium': 'Fields and toasts.',
  'qz-dimension-border-radius-large': 'Cards and sheets.',
  'qz-dimension-border-radius-round': 'Buttons and chips: fully round at any size.',
});
