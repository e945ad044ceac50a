const MONTHS = 12;

/** What a charge costs in a month, given its times per year. In whole cents. */
export function getMonthlyAmount(amount: number, frequency: number | null | undefined): number {
  if (!frequency || frequency < 0) throw new Error('Frequency must be greater than 0 or exist');
  return Math.round((amount * frequency) / MONTHS);
}
