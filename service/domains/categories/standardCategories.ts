/*
 * Defines the standard categories as compact rows and expands them into full objects when the
 * module loads. The key of a row gives the id, and its hex color and token give the shades. The
 * order of the rows matters, because the sample catalog stores each index as the sort position.
 */
import { colorFamily, type Colors } from '../../support/colors.ts';

export interface StandardCategory extends Colors {
  id: string;
  /**
   * Stored as the icon key and also used as the last part of `id`. Other code compares it with
   * `other` and `bills_utilities`, so renaming one of these changes which categories are listed or
   * can have a budget.
   */
  key: string;
  label: string;
  /**
   * `expense` and `no_category_type` count as spending, `earning` counts as earnings, and
   * `ignored` as neither. Only `expense` allows budgets.
   */
  categoryType: 'expense' | 'earning' | 'ignored' | 'no_category_type';
}

/**
 * The order must match the destructuring in `STANDARD_CATEGORIES`. Four of the five elements are
 * plain strings, so swapping two of them would still compile.
 */
type Row = [
  key: string,
  label: string,
  categoryType: StandardCategory['categoryType'],
  token: string,
  hex: string,
];

/**
 * Rows may share a token and a color, as `reimbursement` and `transfer` do, but each key must be
 * unique, because the primary key is made from it.
 */
const ROWS: Row[] = [
  ['auto_transport', 'Auto & Transport', 'expense', 'spending-autoTransport', '#2E2D8D'],
  ['bills_utilities', 'Bills & Utilities', 'expense', 'spending-billsUtilities', '#2999EB'],
  ['business_expense', 'Business', 'expense', 'spending-business', '#42396A'],
  ['cash_checks', 'Cash & Checks', 'expense', 'spending-cashChecks', '#57825F'],
  ['gifts_donations', 'Charitable Donations', 'expense', 'spending-charitableDonations', '#693983'],
  ['dining_drinks', 'Dining & Drinks', 'expense', 'spending-diningDrinks', '#B45706'],
  ['education', 'Education', 'expense', 'spending-education', '#7260C7'],
  [
    'entertainment_recreation',
    'Entertainment & Rec.',
    'expense',
    'spending-entertainmentRec',
    '#905BAC',
  ],
  ['family_care', 'Family Care', 'expense', 'spending-familyCare', '#B38F16'],
  ['fees', 'Fees', 'expense', 'spending-fees', '#9A6644'],
  ['gift', 'Gifts', 'expense', 'spending-gift', '#6F1035'],
  ['groceries', 'Groceries', 'expense', 'spending-groceries', '#71925C'],
  ['health_fitness', 'Health & Wellness', 'expense', 'spending-healthWellness', '#8C3A43'],
  ['home_housing', 'Home & Garden', 'expense', 'spending-homeGarden', '#218A80'],
  ['legal', 'Legal', 'expense', 'spending-legal', '#474400'],
  ['loan_repayment', 'Loan Payment', 'expense', 'spending-loanRepayment', '#AB3C07'],
  ['medical', 'Medical', 'expense', 'spending-medical', '#723451'],
  ['personal_care', 'Personal Care', 'expense', 'spending-personalCare', '#5D2451'],
  ['pets', 'Pets', 'expense', 'spending-pets', '#805A34'],
  ['shopping', 'Shopping', 'expense', 'spending-shopping', '#CB6FAD'],
  ['software', 'Software & Tech', 'expense', 'spending-softwareTech', '#6E76DD'],
  ['taxes', 'Taxes', 'expense', 'spending-taxes', '#3B5430'],
  ['travel_vacation', 'Travel & Vacation', 'expense', 'spending-travelVacation', '#01677C'],
  ['income', 'Income', 'earning', 'nonSpending-taxDeductible', '#24A07E'],
  ['reimbursement', 'Reimbursement', 'ignored', 'nonSpending-internalTransfers', '#285468'],
  [
    'credit_card_payment',
    'Credit Card Payment',
    'ignored',
    'nonSpending-creditCardPayment',
    '#5E3CA1',
  ],
  ['transfer', 'Internal Transfers', 'ignored', 'nonSpending-internalTransfers', '#285468'],
  ['investment', 'Investment', 'ignored', 'nonSpending-ignore', '#625A5D'],
  ['savings_transfer', 'Savings Transfer', 'ignored', 'nonSpending-internalTransfers', '#285468'],
  ['other', 'Uncategorized', 'no_category_type', 'spending-uncategorized', '#646D62'],
];

/**
 * For example, `other` gives `category_other`, the id that transactions receive when their
 * category is deleted.
 */
export function categoryId(key: string): string {
  return `category_${key}`;
}

export const STANDARD_CATEGORIES: StandardCategory[] = ROWS.map(
  ([key, label, categoryType, token, hex]) => ({
    id: categoryId(key),
    key,
    label,
    categoryType,
    ...colorFamily(hex, `qz-color-category-${token}`),
  }),
);
