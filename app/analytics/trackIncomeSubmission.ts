/*
 * Reports the income that a user submitted, in dollars, as `amount`.
 */
import { trackEvent } from './trackEvent';

export const trackIncomeSubmission = (income: {
  amountDollars: number;
  entryPoint: string;
}): void =>
  trackEvent('Set Income Submitted', {
    entryPoint: income.entryPoint,
    amount: income.amountDollars,
  });
