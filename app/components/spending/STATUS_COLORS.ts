import type { ColorName } from '~/component-library';
import type { SpendLimitStatus } from '~/models/spending/getSpendLimitStatus';

/** The text colors for the difference between the projected spending and the limit. */
export const STATUS_COLORS: Record<SpendLimitStatus, ColorName> = {
  Best: 'qz-color-text-semantic-success',
  Good: 'qz-color-text-semantic-success',
  Ok: 'qz-color-text-default',
  Bad: 'qz-color-text-semantic-metricWarning',
  NotEnabled: 'qz-color-text-default',
};
