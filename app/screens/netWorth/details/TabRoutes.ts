/**
 * Holds the tabs' route names in one place as literal types.
 */
export const TabRoutes = {
  Equity: 'Equity',
  Value: 'Value',
  Loan: 'Loan',
  Asset: 'Asset',
  Debt: 'Debt',
} as const;
