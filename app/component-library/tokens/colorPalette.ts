import { themePalette } from './themePalette';

const {
  spendingFees: _fees,
  spendingEducation: _education,
  spendingTravelVacation: _travel,
  ...shared
} = themePalette;

/** The palette for illustrations. Themes use `themePalette` instead. */
export const colorPalette = {
  ...shared,
  spendingBillsUtilities: '#3579B1',
  nonSpendingReimbursement: '#0074E0',
} as const;
