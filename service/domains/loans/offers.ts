export interface Offer {
  cents: number;
  /** Yearly interest rate in hundredths of a percent. */
  basisPoints: number;
  months: number;
}

const SMALLEST = 200_000;
const LARGEST = 4_500_000;
const STEP = 50_000;

/**
 * The larger the loan compared with the yearly income, the longer its term and the higher its rate.
 */
const TERMS = [
  { incomePercent: 30, basisPoints: 1349, months: 60 },
  { incomePercent: 20, basisPoints: 1199, months: 48 },
  { incomePercent: 10, basisPoints: 999, months: 36 },
];

/** Returns the offers, largest first. If two have the same amount, only the cheaper one remains. */
export const offersFor = (annualIncome: number): Offer[] =>
  TERMS.map(({ incomePercent, ...terms }) => {
    const share = Math.floor((annualIncome * incomePercent) / 100 / STEP) * STEP;
    return { cents: Math.min(LARGEST, Math.max(SMALLEST, share)), ...terms };
  }).filter(({ cents }, index, all) => cents !== all[index + 1]?.cents);

/** Returns the equal monthly payment that pays off the loan within its term. */
export function monthlyPayment({ cents, basisPoints, months }: Offer): number {
  const rate = basisPoints / 10_000 / 12;
  return Math.round((cents * rate) / (1 - (1 + rate) ** -months));
}
