export type SpendLimitStatus = 'Best' | 'Good' | 'Ok' | 'Bad' | 'NotEnabled';

/** From how many per cent of the limit that are left each status holds. */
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
  // Multiplied first: only then is an exact half still one.
  const percentLeft = Math.round(((limit - projected) * 100) / limit);
  return BANDS.find(([least]) => percentLeft >= least)?.[1] ?? 'Bad';
}
