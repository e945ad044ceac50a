const MONTHS = 12;

/**
 * Returns a charge’s cost per month in whole cents. `frequency` is the number of charges per year.
 */
export function getMonthlyAmount(amount: number, frequency: number | null | undefined): number {
  if (!frequency || frequency < 0) throw new Error('Frequency must be greater than 0 or exist');
  return Math.round((amount * frequency) / MONTHS);
}
