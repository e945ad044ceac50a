/*
 * Sorts the bureau's many account types into five groups that the app can name and illustrate. The
 * lookups share one table and go through `getAccountCategoryForType`, which yields `null` for a
 * type that no group lists. The icon and the broad name each add their own fallback for that case.
 * Two further checks tell whether an account is open or closed.
 */
import { AccountStatus } from './bureauValues';
import type { BureauAccount } from './CreditReport';

export enum AccountCategoryLabel {
  CreditCard = 'Credit Card',
  UtilityCompany = 'Utility Company',
  HomeLoan = 'Home Loan',
  AutoLoan = 'Auto Loan',
  StudentLoan = 'Student Loan',
}

export interface AccountCategory {
  label: string;
  label_singular: AccountCategoryLabel;
  emoji: 'credit_card' | 'zap' | 'house' | 'blue_car' | 'mortar_board';
  /**
   * Compared exactly, including upper and lower case, which is why both `Credit Card` and `Credit
   * card` are listed.
   */
  accountTypes: ReadonlySet<string>;
}

/**
 * The search stops at the first match, so a type should be in one set only. If it were in two, the
 * earlier category would win.
 */
export const ACCOUNT_CATEGORIES: readonly AccountCategory[] = [
  {
    label: 'Credit Cards',
    label_singular: AccountCategoryLabel.CreditCard,
    emoji: 'credit_card',
    accountTypes: new Set([
      'Credit Card',
      'Revolving Charge Account',
      'Charge Card',
      'Credit Card - Revolving Terms',
      'Credit card',
      'Secured Credit Card - Revolving Terms',
      'Secured Credit Card',
      'Business Credit Card - Revolving Terms',
      'Business Credit Card',
    ]),
  },
  {
    label: 'Utility Companies',
    label_singular: AccountCategoryLabel.UtilityCompany,
    emoji: 'zap',
    accountTypes: new Set(['Utility Company', 'Utility', 'Cellular Phone', 'Cell Phone']),
  },
  {
    label: 'Home Loans',
    label_singular: AccountCategoryLabel.HomeLoan,
    emoji: 'house',
    accountTypes: new Set([
      'Home Improvement Loan',
      'FHA Home Improvement Loan',
      'FHA Home Improvement',
      'Real Estate Specific Type Unknown',
      'Real Estate',
      'Time Share Loan',
      'Time Share',
      'Mobile Home',
      'Fha Real Estate Loan',
      'FHA Mortgage',
      'Va Real Estate Loan',
      'Mortgage',
      'Conventional Real Estate Loan, Including Purchase Money First',
      'Real Estate Mortgage - With Or Without Other Collateral. Usually A Second Mortgage',
      'Manual Mortgage',
      'Second Mortgage',
      'Bi-Monthly Mortgage Payment, Terms In Years',
      'Automated Mortgage Report',
      'Semi-Monthly Mortgage Payment',
    ]),
  },
  {
    label: 'Auto Loans',
    label_singular: AccountCategoryLabel.AutoLoan,
    emoji: 'blue_car',
    accountTypes: new Set(['Auto Loan', 'Auto Lease']),
  },
  {
    label: 'Student Loans',
    label_singular: AccountCategoryLabel.StudentLoan,
    emoji: 'mortar_board',
    accountTypes: new Set(['Education Loan']),
  },
];

export const getAccountCategoryForType = (type: BureauAccount['type']): AccountCategory | null =>
  ACCOUNT_CATEGORIES.find(({ accountTypes }) => accountTypes.has(type ?? '')) ?? null;

export const getAccountCategory = ({ type }: BureauAccount) => getAccountCategoryForType(type);

export const getAccountTypeIcon = (type: BureauAccount['type']) =>
  getAccountCategoryForType(type)?.emoji ?? 'dollar';

/**
 * Falls back to the bureau's own wording: `Mortgage` becomes `Home Loan`, but a type outside the
 * table is returned unchanged. A `null` type becomes `undefined`.
 */
export const getBroadAccountType = (account: BureauAccount): string | undefined =>
  getAccountCategory(account)?.label_singular ?? account.type ?? undefined;

/**
 * Not the opposite of `isClosed`. If the bureau sends no `open_closed`, both return false.
 */
export const isOpen = (account: BureauAccount) => account.open_closed === AccountStatus.Open;

export const isClosed = (account: BureauAccount) => account.open_closed === AccountStatus.Closed;
