export const DEBT_BREAKDOWN_LABEL_MAP: Record<string, string> = {
  auto: 'Auto Loan',
  credit: 'Credit Card',
  line_of_credit: 'Line-of-Credit',
  mortgage: 'Mortgage',
  other: 'Other',
  personal: 'Personal Loan',
  student: 'Student Loan',
};

const PLACES: Record<string, number> = { credit: -1, mortgage: 1 };

interface Summary {
  type: string;
  sortValue: number;
}

/**
 * Puts credit cards first and mortgages last. All other debts are between them, starting with the
 * largest.
 */
export const sortSummaries = (a: Summary, b: Summary): number =>
  (PLACES[a.type] ?? 0) - (PLACES[b.type] ?? 0) || b.sortValue - a.sortValue;
