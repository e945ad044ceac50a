/*
 * Turns theme colors into props that the chart spreads onto its SVG elements. The variant decides
 * which of the two spending lines stands out.
 */
import { fontStyles, type Theme } from '~/component-library';

export type SpendLimitChartVariant = 'projectedSpendDetails';

/**
 * Returns the styles of the chart. The details screen highlights the projected spending, and all
 * other screens the actual spending.
 */
export function getChartStyles({ color }: Theme, variant?: SpendLimitChartVariant) {
  const font = {
    fontFamily: fontStyles.getFontStyle({ family: 'ZUDO Text' }).fontFamily,
    fontSize: 10,
  };
  // `leading` is for the highlighted line and `quiet` for the other one. The variant swaps them,
  // so exactly one line is thick.
  const leading = { stroke: color('qz-color-data-primary'), strokeWidth: 5 };
  const quiet = { stroke: color('qz-color-border-default'), strokeWidth: 3 };
  const blue = { fill: color('qz-color-data-primary-areafill') };
  // False if no variant is given, which highlights the actual spending: its line is then 5 wide
  // and the projected one 3.
  const isDetails = variant === 'projectedSpendDetails';
  return {
    targetLabel: { ...font, fill: color('qz-color-text-alwaysLight') },
    targetLabelBackground: { fill: color('qz-color-data-secondary') },
    yAxisLabel: { ...font, fill: color('qz-color-text-subtle') },
    targetLine: {
      stroke: color('qz-color-data-secondary'),
      strokeWidth: 1,
      strokeDasharray: isDetails ? '5 5' : '4 4',
    },
    actualArea: isDetails ? { fill: color('qz-color-fill-accent') } : blue,
    projectedArea: isDetails ? blue : { fill: color('qz-color-fill-track') },
    actualLine: isDetails ? quiet : leading,
    projectedLine: { ...(isDetails ? leading : quiet), strokeDasharray: '5' },
    currentDayMarker: { fill: color('qz-color-border-inverse') },
    currentDayDot: {
      fill: color('qz-color-fill-alwaysLight'),
      stroke: color('qz-color-data-primary'),
      strokeWidth: 3,
    },
  };
}

/**
 * Derived from the function, so a style added there is available to components such as
 * `TargetDataLabel` without a second declaration.
 */
export type ChartStyles = ReturnType<typeof getChartStyles>;
