/** Rounds cents to the nearest multiple of the given dollars. Halves are rounded up. */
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
