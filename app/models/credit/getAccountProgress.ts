/*
 * Works out how far along an account is, for display as a bar with a label. An original amount
 * marks the account as loan-like and takes precedence over the limit.
 */
import type { BureauAccount } from './CreditReport';
import { readDollars } from './readDollars';

export interface AccountProgress {
  isLoanish: boolean;
  balance: number | null;
  loanAmountOrLimit: number | null;
  /**
   * For a credit card, the share of the limit that is in use. For a loan, the share that is paid
   * off.
   */
  proportion?: number;
  percent?: number;
  percentLabel: string | null;
}

export const formatPercent = (proportion: number, percent = Math.round(proportion * 100)) =>
  percent === 0 && proportion > 0 ? '< 1%' : `${percent}%`;

export function getAccountProgress(account: BureauAccount): AccountProgress {
  const balance = readDollars(account.balance);
  const loanAmount = readDollars(account.original_amount);
  const isLoanish = loanAmount !== null;
  const loanAmountOrLimit = loanAmount ?? readDollars(account.limit);
  const amounts = { isLoanish, balance, loanAmountOrLimit };

  // A missing amount becomes `NaN`, as does 0 / 0, and both leave without a proportion. A balance
  // of 50 on a limit of 0 gives `Infinity`, which the clamp below turns into 100.
  const share = (balance ?? NaN) / (loanAmountOrLimit ?? NaN);
  if (Number.isNaN(share)) return { ...amounts, percentLabel: null };
  const proportion = isLoanish ? 1 - share : share;
  const percent = Math.min(100, Math.max(0, Math.round(proportion * 100)));
  return { ...amounts, proportion, percent, percentLabel: formatPercent(proportion, percent) };
}
