/**
 * Splits a whole amount by the given ratios into whole shares that add up to it. The remainder
 * after rounding goes to the first shares, one unit each.
 */
export function allocate({
  amount,
  ratios,
}: {
  amount: number;
  ratios: readonly number[];
}): number[] {
  const total = ratios.reduce((sum, ratio) => sum + ratio, 0);
  if (!(total > 0)) throw new RangeError('An amount can only be split by ratios above zero');
  const shares = ratios.map((ratio) => Math.floor((amount * ratio) / total) + 0);
  const left = amount - shares.reduce((sum, share) => sum + share, 0);
  // With fractional ratios, a rounding error can make a share too large, so `left` may be negative.
  const unit = Math.sign(left);
  for (let given = 0; given < Math.abs(left); given += 1) shares[given % shares.length]! += unit;
  return shares;
}
