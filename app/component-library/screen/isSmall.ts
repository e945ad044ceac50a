import { mediaQueries } from './mediaQueries';

/** Whether the app started on a small screen. */
export const isSmall = /* @__PURE__ */ (() => mediaQueries().isSmallScreen)();
