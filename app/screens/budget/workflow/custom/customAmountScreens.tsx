/*
 * Connects the custom amount screen to the stored transactions, one variant for income and one for
 * bills. Both subscribe to their atom, so a change to the stored records redraws the graph.
 */
import { useAtomValue } from 'jotai';
import { billPaymentsWorkflowAtom, recentIncomeWorkflowAtom } from '../state/atoms';
import {
  BudgetWorkflowSelectionCustomScreen as CustomScreen,
  type CustomAmountProps,
} from './BudgetWorkflowSelectionCustomScreen';

export const BudgetWorkflowIncomeSelectionCustomScreen = (props: CustomAmountProps) => (
  <CustomScreen {...props} transactions={useAtomValue(recentIncomeWorkflowAtom)} isIncome />
);

export const BudgetWorkflowBillSelectionCustomScreen = (props: CustomAmountProps) => (
  <CustomScreen {...props} transactions={useAtomValue(billPaymentsWorkflowAtom)} isIncome={false} />
);
