/*
 * Describes the two state tokens; the other opacity tokens get an empty object, because
 * `describeTokens` covers the whole table.
 */
import { colorsOpacityLight } from './colorsOpacityLight';
import { describeTokens } from './describeTokens';

export const colorsOpacityMeta = /* @__PURE__ */ describeTokens(colorsOpacityLight, {
  'qz-utility-opacity-state-disabled': 'Default opacity percentage for disabled states.',
  'qz-utility-opacity-state-pressed':
    'Utility opacity percentage for pressed states. Used predominately in <Pressable>',
});
