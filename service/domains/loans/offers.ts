export interface Offer {
  cents: number;
  /** The yearly rate in hundredths of a per cent. */
  basisPoints: number;
  months: number;
}

const SMALLEST = 200_000;
const LARGEST = 4_500_000;
const STEP = 50_000;

/** The larger the share of a year's income, the longer and dearer the loan. */
const TERMS = [
  { incomePercent: 30, basisPoints: 1349, months: 60 },
  { incomePercent: 20, basisPoints: 1199, months: 48 },
  { incomePercent: 10, basisPoints: 999, months: 36 },
];

/** Largest first. Of two for the same amount only the cheaper is made. */
export const offersFor = (annualIncome: number): Offer[] =>
  TERMS.map(({ incomePercent, ...terms }) => {
    const share = Math.floor((annualIncome * incomePercent) / 100 / STEP) * STEP;
    return { cents: Math.min(LARGEST, Math.max(SMALLEST, share)), ...terms };
  }).filter(({ cents }, index, all) => cents !== all[index + 1]?.cents);

/** The equal monthly payment that pays the loan off within its term. */
export function monthlyPayment({ cents, basisPoints, months }: Offer): number {
  const rate = basisPoints / 10_000 / 12;
  return Math.round((cents * rate) / (1 - (1 + rate) ** -months));
}
