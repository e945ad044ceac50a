/*
 * Sorts the loans of a credit report by what the user has done with them so far. An account first
 * has to pass the open-loan filter; its identifying hash is then looked up among the associations
 * to decide whether it is new, was skipped in onboarding, or belongs in neither list. A separate
 * lookup turns the category of an account into a debt kind.
 */
import { AccountCategoryLabel, getAccountCategory } from '~/models/credit/accountCategories';
import { AccountClassification, AccountStatus } from '~/models/credit/bureauValues';
import type { BureauAccount, CreditAccount } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import type { DebtKind } from './kinds';

/**
 * The comparison is strict: a loan of exactly 100 is left out, and one of 101 is kept.
 */
const SMALLEST_LOAN_DOLLARS = 100;

export const isOpenLoanAccount = (account: BureauAccount): boolean =>
  account.open_closed === AccountStatus.Open &&
  account.classification !== AccountClassification.Revolving &&
  getAccountCategory(account)?.label_singular !== AccountCategoryLabel.UtilityCompany &&
  (getAccountProgress(account).loanAmountOrLimit ?? 0) > SMALLEST_LOAN_DOLLARS;

const KINDS = new Map<AccountCategoryLabel | undefined, DebtKind>([
  [AccountCategoryLabel.HomeLoan, 'mortgage'],
  [AccountCategoryLabel.AutoLoan, 'auto'],
  [AccountCategoryLabel.StudentLoan, 'student'],
]);

export const getManualDebtTypeForCreditAccount = (account: BureauAccount): DebtKind =>
  KINDS.get(getAccountCategory(account)?.label_singular) ?? 'other';

interface Association {
  creditAccountUid: string;
  account?: object | null;
  isIgnored: boolean;
  isSkippedInOnboarding: boolean;
}

/**
 * Returns the open loans in the credit report that the user has neither added to their net worth
 * nor ignored. Loans that the user skipped during onboarding are in a separate list.
 */
export function findLoansToReview(
  accounts: readonly CreditAccount[],
  associations: readonly Association[],
) {
  // If two associations have the same `creditAccountUid`, the later one wins.
  const byHash = new Map(associations.map((entry) => [entry.creditAccountUid, entry]));
  const loans = accounts.filter(isOpenLoanAccount);
  // The index must be a position in `loans`, so this has to filter `loans` itself, before sorting.
  const isSkipped = ({ identifyingHash: hash }: CreditAccount, index: number) => {
    const entry = byHash.get(hash);
    const isFirst = loans.findIndex((loan) => loan.identifyingHash === hash) === index;
    return isFirst && entry?.isSkippedInOnboarding && !entry.isIgnored && !entry.account;
  };
  return {
    newCreditReportDebts: loans.filter((loan) => !byHash.has(loan.identifyingHash)),
    skippedCreditReportAccounts: loans
      .filter(isSkipped)
      .toSorted((a, b) => (b.date_opened ?? '').localeCompare(a.date_opened ?? '')),
  };
}
