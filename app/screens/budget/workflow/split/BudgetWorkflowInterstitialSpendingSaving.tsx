/*
 * Tells the user, between two steps, how much of the chosen income is left after the chosen bills.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BudgetWorkflowInterstitial } from '../frame/BudgetWorkflowInterstitial';
import { ContinueButton, type StepProps } from '../frame/footerControls';
import { useChosenAmounts } from '../state/workflowState';

export function BudgetWorkflowInterstitialSpendingSaving({ onContinue }: StepProps) {
  const { remaining } = useChosenAmounts();
  // The amount is undefined until both income and bills are chosen, and the heading then names no
  // figure. An amount of 0 is still shown.
  const lead =
    remaining === undefined ? "Here's what's" : `You have ${formatWholeAmount(remaining)}`;
  return (
    <BudgetWorkflowInterstitial
      headingText={`${lead} left for your spending budget & savings target.`}
      highlightedRow="remaining"
      footer={<ContinueButton onPress={onContinue} />}
    />
  );
}
