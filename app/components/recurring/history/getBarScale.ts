/** A bar this many times as tall as the next would flatten all the others. */
const OUTLIER_RATIO = 3;
/** Where the tallest ordinary bar ends, under an outlier. */
const ORDINARY_SHARE = 0.75;

/** The amounts at the upper and the lower edge of the chart. What lies above the top is cut off. */
export function getBarScale(values: readonly number[]): { top: number; bottom: number } {
  const [highest = 0, second, third] = values.filter((value) => value > 0).sort((a, b) => b - a);
  // Of two bars, neither is the odd one.
  const hasOutlier = second && third && highest > second * OUTLIER_RATIO;
  return { top: hasOutlier ? second / ORDINARY_SHARE : highest, bottom: Math.min(0, ...values) };
}
