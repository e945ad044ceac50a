/*
 * Lists durations and easings together, each with an empty object as its description.
 */
import { describeTokens } from './describeTokens';
import { motionDefault } from './motionDefault';

export const motionMeta = /* @__PURE__ */ describeTokens(motionDefault);
