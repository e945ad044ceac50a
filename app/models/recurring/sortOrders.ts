/*
 * Defines the ways in which recurring charges can be grouped and sorted, one set for the recurring
 * list and one for the inactive list. An order gives each charge a section key through `getKey`;
 * sections can then be sorted by that key, and their headers are written from the rows and the
 * key. Type, account and frequency can produce several sections, while the other orders put all
 * charges into one and differ in how they sort its rows. All sorting here goes through `sortBy`,
 * so a null key puts a section or row last in either direction.
 */
import { formatFrequency } from '~/utilities/dates/formatFrequency';

import { getChargeAmount } from './getAmountForSubscriptionType';
import { getLabelForRecurringBucket } from './getLabelForRecurringBucket';
import { getPluralHeader } from './getPluralHeader';
import { getSubscriptionBucket, RECURRING_BUCKETS, type RecurringBucket } from './RecurringBucket';
import type { RecurringCharge } from './RecurringCharge';
import { sortBy } from './sortBy';

export interface RecurringSortOrder {
  label: string;
  getKey: (charge: RecurringCharge) => string;
  renderHeader: (rows: readonly RecurringCharge[], key: string, compact?: boolean) => string;
  sortSectionsBy?: <Section extends { key: string }>(sections: Section[]) => Section[];
  /** Sorts the rows of a section. Without this function, they are sorted by name. */
  sortDataBy?: <Row extends RecurringCharge>(rows: Row[]) => Row[];
}

const MANUAL = 'manual';
const UNKNOWN = 'unknown';

const inOneSection = (
  label: string,
  compactHeader: (count: number) => string,
): RecurringSortOrder => ({
  label,
  // The same key for every charge is what keeps them in a single section.
  getKey: () => 'recurring_change',
  renderHeader: ({ length }, _key, compact) =>
    compact ? compactHeader(length) : getPluralHeader(length, 'Recurring Charge'),
});

/**
 * A missing or empty date becomes null, not NaN, so that `sortBy` can put the charge last.
 */
const toInstant = (date: string | null | undefined) => (date ? Date.parse(date) : null);

function describeAccount(charge: RecurringCharge | undefined, separator: string): string | null {
  const account = charge?.lastTransaction?.account;
  return account?.institution
    ? [account.institution.short_name, account.name].join(separator)
    : null;
}

const getTypeSortOrder = (): RecurringSortOrder => ({
  label: 'Type',
  getKey: getSubscriptionBucket,
  renderHeader: (rows, key, compact) => getLabelForRecurringBucket(rows.length, key, compact),
  // A key that is not in `RECURRING_BUCKETS` gets the index -1 and would come first, so a new
  // bucket also needs a place in that list.
  sortSectionsBy: (sections) =>
    sortBy(sections, ({ key }) => RECURRING_BUCKETS.indexOf(key as RecurringBucket)),
});

const getAlphabeticalSortOrder = (): RecurringSortOrder =>
  inOneSection('Alphabetical', (count) => getPluralHeader(count, 'Recurring charge', true));

const getAccountSortOrder = (): RecurringSortOrder => ({
  label: 'Account',
  getKey: (charge) => describeAccount(charge, '.') ?? MANUAL,
  // The first row can speak for the whole section, because rows only share a section if their
  // institution and account names match or they all lack an institution.
  renderHeader: (rows, _key, compact) => {
    const name = describeAccount(rows[0], ' | ') ?? 'Manual';
    return compact ? name : getPluralHeader(rows.length, `${name} Charge`);
  },
  // Manual charges come after all accounts instead of being sorted under the letter M.
  sortSectionsBy: (sections) => sortBy(sections, ({ key }) => (key === MANUAL ? null : key)),
});

const getFrequencySortOrder = (): RecurringSortOrder => ({
  label: 'Frequency',
  // Section keys are strings, so the frequency is converted here and turned back into a number for
  // sorting.
  getKey: ({ frequency }) => (frequency ? String(frequency) : UNKNOWN),
  renderHeader: ({ length }, key, compact) => {
    if (key === UNKNOWN) {
      return compact ? 'Unknown frequency' : getPluralHeader(length, 'Unknown Frequency Charge');
    }
    const name = formatFrequency(key);
    return compact ? name : getPluralHeader(length, `${name} Recurring Charge`);
  },
  // Compares numbers, because as strings `7` would rank above `30`. Unknown frequencies stay last
  // even though the order is descending.
  sortSectionsBy: (sections) =>
    sortBy(sections, ({ key }) => (key === UNKNOWN ? null : Number(key)), 'descending'),
});

/**
 * `satisfies` checks each order but keeps the exact property names, from which `RecurringSortKey`
 * is derived. Adding an order here therefore extends that type too.
 */
export const getRecurringListSortOrders = () =>
  ({
    type: getTypeSortOrder(),
    account: getAccountSortOrder(),
    amount: {
      ...inOneSection('Amount', () => 'Highest to lowest amount'),
      sortDataBy: (rows) => sortBy(rows, (row) => getChargeAmount(row), 'descending'),
    },
    dueDate: {
      ...inOneSection('Due Date', () => 'Upcoming'),
      sortDataBy: (rows) => sortBy(rows, (row) => toInstant(row.nextCharge?.chargeDate)),
    },
    frequency: getFrequencySortOrder(),
    alphabetical: getAlphabeticalSortOrder(),
  }) satisfies Record<string, RecurringSortOrder>;

export const getInactiveListSortOrders = () =>
  ({
    type: getTypeSortOrder(),
    alphabetical: getAlphabeticalSortOrder(),
    dateInactive: {
      ...inOneSection('Inactive date', (count) => getPluralHeader(count, 'Recurring Charge', true)),
      // The charge that ended most recently comes first, and charges without an end date come
      // last.
      sortDataBy: (rows) => sortBy(rows, (row) => toInstant(row.end_date), 'descending'),
    },
  }) satisfies Record<string, RecurringSortOrder>;

export type RecurringSortKey = keyof ReturnType<typeof getRecurringListSortOrders>;
export type InactiveSortKey = keyof ReturnType<typeof getInactiveListSortOrders>;
