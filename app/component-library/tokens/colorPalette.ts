import { themePalette } from './themePalette';

const {
  spendingFees: _fees,
  spendingEducation: _education,
  spendingTravelVacation: _travel,
  ...shared
} = themePalette;

/** Like `themePalette`, which the themes use, but with different colors for some categories. */
export const colorPalette = {
  ...shared,
  spendingBillsUtilities: '#3579B1',
  nonSpendingReimbursement: '#0074E0',
} as const;
