/**
 * The maximum text scale in places that cannot grow, such as headers and tab bars. Larger text
 * would be cut off there.
 */
export const BAR_MAX_SCALE = 1.118;

let maxFontSizeMultiplier: number | undefined;

/** Returns the maximum text scale for texts and inputs without a limit of their own. */
export const getMaxFontSizeMultiplier = (): number | undefined => maxFontSizeMultiplier;

/**
 * Sets the maximum text scale. Texts read it only when they render, so mount them again after a
 * change.
 */
export const setMaxFontSizeMultiplier = (value: number | undefined): void => {
  maxFontSizeMultiplier = value;
};
