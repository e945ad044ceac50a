/*
 * Lists the status bar tokens without descriptions, each with an empty object.
 */
import { colorsStatusBarLight } from './colorsStatusBarLight';
import { describeTokens } from './describeTokens';

export const colorsStatusBarMeta = /* @__PURE__ */ describeTokens(colorsStatusBarLight);
