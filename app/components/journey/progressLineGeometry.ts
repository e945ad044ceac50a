// All in px.
export const DOT_SIZE = 12;
export const IN_PROGRESS_SHADOW_SIZE = 18;
export const MIN_STEP_HEIGHT = 24;
export const DASH_HEIGHT = 8;
const DOT_OFFSET_FROM_TOP = 24;
const MIN_HEIGHT_FOR_24PX_OFFSET = 45;
const DASH_GAP = 10;
const DASH_OFFSET = 6;

/**
 * A height of 0, as before layout, counts as 24 and gives a center of 12. From 45 px on the dot
 * stays near the top, with its center at 24 + 6 = 30, however tall the step is.
 */
export function dotCenterInStep(height: number): number {
  const counted = height || MIN_STEP_HEIGHT;
  return counted >= MIN_HEIGHT_FOR_24PX_OFFSET ? DOT_OFFSET_FROM_TOP + DOT_SIZE / 2 : counted / 2;
}

export const dotOffsetInStep = (height: number): number =>
  Math.max(0, dotCenterInStep(height) - DOT_SIZE / 2);

/**
 * There is one gap fewer than dashes, so one gap is added before dividing. A length of 100 gives
 * floor(110 / 18) = 6 dashes, which take up 6 * 8 + 5 * 10 = 98 px. A short positive length still
 * gets one dash.
 */
export const dashCountForHeight = (length: number): number =>
  length <= 0 ? 0 : Math.max(1, Math.floor((length + DASH_GAP) / (DASH_HEIGHT + DASH_GAP)));

/** Calculates the dashed line from the dot of the first step to the dot of the last one. */
export function getLine(heights: readonly number[], gap: number) {
  // The top of the last step. For heights of 60 and 60 with a gap of 8 it is 68, so the dot
  // centers are at 30 and 98. The line then starts at 36 and is 98 - 30 - 12 = 56 px long, with 3
  // dashes. A single step gives length 0 and no dashes.
  const lastStart = heights
    .slice(0, -1)
    .reduce((top, height) => top + Math.max(MIN_STEP_HEIGHT, height) + gap, 0);
  const first = dotCenterInStep(heights[0] ?? 0);
  const last = lastStart + dotCenterInStep(heights.at(-1) ?? 0);
  const length = Math.max(0, last - first - 2 * DASH_OFFSET);
  return { top: first + DASH_OFFSET, length, dashes: dashCountForHeight(length) };
}
