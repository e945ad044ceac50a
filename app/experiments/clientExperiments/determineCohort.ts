import { isMaestro } from '~/config/isMaestro';
import type { Allocation } from './allocations';
import { randomWithSeed } from './randomWithSeed';

const OFF = 'off';

/**
 * Chooses the device's variant at random. Automated tests always get `off`, so they test what most
 * users see.
 */
export function determineCohort(slug: string, allocation: Allocation): string {
  if (isMaestro()) return OFF;
  const taken = Object.entries(allocation)
    .filter(([variant]) => variant !== OFF)
    .reduce((sum, [, share]) => sum + share, 0);
  // Leaves out variants with a share of zero, because a random number of 0 could select them.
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
