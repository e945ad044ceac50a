/*
 * Lists the typography tokens, each with an empty object instead of a description.
 */
import { describeTokens } from './describeTokens';
import { typographyDefault } from './typographyDefault';

export const typographyMeta = /* @__PURE__ */ describeTokens(typographyDefault);
