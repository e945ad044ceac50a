/*
 * Groups the transactions into sections and then inserts up to three special rows into the first
 * one, leaving the other sections as they are. The order of the insertions matters, because each
 * one shifts the rows after it and counts towards the length checked for the savings goal.
 */
import { DateTime } from 'luxon';
import type { SortOptionValue } from '~/components/transactions/filters/SortOptionValue';
import { getSections, type Section } from './getSections';
import { type SpecialRow, SpecialRowType } from './SpecialRowType';

interface Options<Item> {
  transactions: readonly Item[];
  sort: SortOptionValue;
  hasWaitingAccount: boolean;
  showFinancialGoalsActivationFromTxns: boolean;
  showBulkEditEducation: boolean;
  isInBulkEditMode: boolean;
}

/** The index of the row that suggests a savings goal. Shorter lists have no such row. */
const GOALS_PLACE = 3;

/** Groups the transactions, and adds hints and suggestions to the first section. */
export function getSectionsWithSpecialRows<Item extends { date: string }>({
  transactions,
  sort,
  hasWaitingAccount,
  showFinancialGoalsActivationFromTxns,
  showBulkEditEducation,
  isInBulkEditMode,
}: Options<Item>): Section<Item | SpecialRow>[] {
  const [first, ...others] = getSections(transactions, sort);
  // Without transactions, sorting by date gives no sections, so no special rows appear either.
  // Sorting by amount still gives one empty section, which can hold banners.
  if (!first) return [];
  // Copies the array, because `splice` would otherwise change the caller's `transactions` when
  // they are sorted by amount.
  const data: (Item | SpecialRow)[] = [...first.data];
  const insert = (place: number, specialRowType: SpecialRowType): void => {
    // Borrows the date of the current first row. Today's date is needed only if the section is
    // empty.
    const date = data[0]?.date ?? DateTime.now().toISO();
    data.splice(place, 0, { id: specialRowType, date, isSpecialRow: true, specialRowType });
  };

  if (showBulkEditEducation && !isInBulkEditMode) {
    insert(0, SpecialRowType.BULK_EDIT_EDUCATION_BANNER);
  }
  // Inserted after the bulk edit hint but also at index 0, so this banner ends up above it.
  if (hasWaitingAccount) insert(0, SpecialRowType.WAITING_ACCOUNT_BANNER);
  // Banners count here: one banner and two transactions reach the length of 3, and the suggestion
  // then follows the second transaction. Without banners, it follows the third.
  if (showFinancialGoalsActivationFromTxns && data.length >= GOALS_PLACE && !isInBulkEditMode) {
    insert(GOALS_PLACE, SpecialRowType.FINANCIAL_GOALS_FROM_TXNS_ROW);
  }
  return [{ ...first, data }, ...others];
}
