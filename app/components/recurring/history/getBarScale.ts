/**
 * The highest bar is an outlier if it is more than this many times as high as the second highest.
 * The chart cuts off an outlier, because all other bars would be tiny next to it.
 */
const OUTLIER_RATIO = 3;
/**
 * If there is an outlier, the height of the second highest bar as a fraction of the chart's height.
 */
const ORDINARY_SHARE = 0.75;

/**
 * Returns the amounts at the top and the bottom of the chart. The chart cuts off bars with a higher
 * amount than `top`.
 */
export function getBarScale(values: readonly number[]): { top: number; bottom: number } {
  const [highest = 0, second, third] = values.filter((value) => value > 0).sort((a, b) => b - a);
  // Two bars are not enough to tell which one is unusual.
  const hasOutlier = second && third && highest > second * OUTLIER_RATIO;
  return { top: hasOutlier ? second / ORDINARY_SHARE : highest, bottom: Math.min(0, ...values) };
}
