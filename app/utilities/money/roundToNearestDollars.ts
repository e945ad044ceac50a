/**
 * Rounds an amount, for example to the nearest $5 if `roundToDollars` is 5. Halves are rounded up.
 */
export function roundToNearestDollars({
  amountCents,
  roundToDollars,
}: {
  amountCents: number;
  roundToDollars: number;
}): number {
  const step = roundToDollars * 100;
  // Adding zero turns the "-0" of a small negative amount into 0.
  return Math.round(amountCents / step) * step + 0;
}
