/**
 * Subtracts bills and the spending budget from income, counting missing plan amounts as 0; can be
 * negative.
 */
interface Figures {
  budgetPlan: { custom_income?: number | null; custom_bills?: number | null } | null | undefined;
  spendingBudgeted: number;
}

export const getProjectedSavings = ({ budgetPlan, spendingBudgeted }: Figures): number =>
  (budgetPlan?.custom_income ?? 0) - (budgetPlan?.custom_bills ?? 0) - spendingBudgeted;
