import { isMaestro } from '~/config/isMaestro';
import type { Allocation } from './allocations';
import { randomWithSeed } from './randomWithSeed';

const OFF = 'off';

/** Draws the device's variant. Automated runs see the app as most people do. */
export function determineCohort(slug: string, allocation: Allocation): string {
  if (isMaestro()) return OFF;
  const taken = Object.entries(allocation)
    .filter(([variant]) => variant !== OFF)
    .reduce((sum, [, share]) => sum + share, 0);
  // A share of nothing would still be hit by a draw of exactly zero.
  const shares = Object.entries({ ...allocation, [OFF]: 100 - taken }).filter(
    ([, share]) => share > 0,
  );
  let rest = randomWithSeed(slug) * 100;
  for (const [variant, share] of shares) {
    rest -= share;
    if (rest <= 0) return variant;
  }
  return shares.at(-1)?.[0] ?? OFF;
}
