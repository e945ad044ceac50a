/** For names in bars, which have one line and a place that can't grow: enough to show them whole. */
export const BAR_MAX_SCALE = 1.118;

let maxFontSizeMultiplier: number | undefined;

/** How far the user's text size may enlarge texts and inputs that set no limit of their own. */
export const getMaxFontSizeMultiplier = (): number | undefined => maxFontSizeMultiplier;

/** Texts read the limit when they render: mount them afresh after a change. */
export const setMaxFontSizeMultiplier = (value: number | undefined): void => {
  maxFontSizeMultiplier = value;
};
