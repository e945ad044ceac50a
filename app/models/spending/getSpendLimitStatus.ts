export type SpendLimitStatus = 'Best' | 'Good' | 'Ok' | 'Bad' | 'NotEnabled';

/**
 * For each status, the smallest percentage of the limit that is left after the projected spending.
 * Negative numbers mean spending above the limit.
 */
const BANDS: [least: number, SpendLimitStatus][] = [
  [5, 'Best'],
  [0, 'Good'],
  [-5, 'Ok'],
];

interface Projection {
  targetSpendLimit: number;
  projectedSpendAmount: number;
  spendProjectionEnabled: boolean;
}

export function getSpendLimitStatus({
  targetSpendLimit: limit,
  projectedSpendAmount: projected,
  spendProjectionEnabled,
}: Projection): SpendLimitStatus {
  if (!spendProjectionEnabled) return 'NotEnabled';
  if (limit === 0) return 'Bad';
  // Multiplies before dividing, so that a result of exactly one half is rounded correctly.
  const percentLeft = Math.round(((limit - projected) * 100) / limit);
  return BANDS.find(([least]) => percentLeft >= least)?.[1] ?? 'Bad';
}
