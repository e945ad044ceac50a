/*
 * Holds the theme color names for score bands, gauge segments and the parts of the score chart.
 * Gauges call `getSegmentColor`, which looks up the band's color here, and a segment above the
 * score's band gets the inactive color.
 */
import type { ColorName } from '~/component-library';
import { CreditScoreText, SCORE_SEGMENTS } from '~/models/credit/scoreBands';

export const SEGMENT_INACTIVE_COLOR = 'qz-color-fill-track';

/**
 * The `Record` type makes the compiler reject a band without a color. The two bands without a
 * score map to the inactive color, so a gauge for them has no highlighted segment, whatever their
 * order is.
 */
export const SEGMENT_COLOR_MAP: Record<CreditScoreText, ColorName> = {
  [CreditScoreText.Poor]: 'qz-component-creditScore-poor',
  [CreditScoreText.Fair]: 'qz-component-creditScore-fair',
  [CreditScoreText.Good]: 'qz-component-creditScore-good',
  [CreditScoreText.Excellent]: 'qz-component-creditScore-excellent',
  [CreditScoreText.NoScore]: SEGMENT_INACTIVE_COLOR,
  [CreditScoreText.Unknown]: SEGMENT_INACTIVE_COLOR,
};

/**
 * Returns the color of a gauge segment. All segments up to the score's band have the color of that
 * band.
 */
export const getSegmentColor = (segment: CreditScoreText, band: CreditScoreText): ColorName =>
  SCORE_SEGMENTS[segment].order <= SCORE_SEGMENTS[band].order
    ? SEGMENT_COLOR_MAP[band]
    : SEGMENT_INACTIVE_COLOR;

/**
 * `as const` keeps each value as a literal type instead of a plain `string`.
 */
export const CHART_COLOR_MAP = {
  axisLabel: 'qz-color-text-subtle',
  axisStroke: 'qz-color-border-default',
  dataFillStart: 'qz-color-fill-accent',
  dataFillEnd: 'qz-color-data-primary-areafill',
  dataIncompleteLine: 'qz-color-border-default',
  dataLine: 'qz-color-data-primary',
  dataPointFill: 'qz-color-surface-subtle',
  dataPointStroke: 'qz-color-data-primary',
} as const;
