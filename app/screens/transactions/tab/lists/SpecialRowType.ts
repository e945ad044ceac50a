/** Rows in the list that are not transactions. The value is also the row's id. */
export const SpecialRowType = {
  WAITING_ACCOUNT_BANNER: 'waitingAccountBanner',
  BULK_EDIT_EDUCATION_BANNER: 'bulkEditEducationBanner',
  FINANCIAL_GOALS_FROM_TXNS_ROW: 'financialGoalsFromTxnsRow',
} as const;

export type SpecialRowType = (typeof SpecialRowType)[keyof typeof SpecialRowType];

export interface SpecialRow {
  id: SpecialRowType;
  date: string;
  isSpecialRow: true;
  specialRowType: SpecialRowType;
}
