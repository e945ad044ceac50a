/*
 * Names two generated query documents for import elsewhere, such as by `useFinancialInfo`.
 */
import {
  GoalsEstimatedAutomatedSavingsDocument,
  GoalsFinancialInfoDocument,
} from './GoalsFinancialInfo.generated';

export const GOALS_FINANCIAL_INFO_QUERY = GoalsFinancialInfoDocument;
export const GOALS_ESTIMATED_AUTOMATED_SAVINGS = GoalsEstimatedAutomatedSavingsDocument;
