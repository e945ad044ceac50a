/*
 * Lets the user divide what is left after bills between spending and savings. The exported
 * component works out the total and waits for the figures based on spend history; `SplitStep` then
 * holds the current split. The inputs, the slider, the feedback card and the save button all read
 * that one state, and an edit replaces the whole split, so they agree with each other.
 */
import { useState } from 'react';
import { Box } from '~/component-library';
import { getOpeningSplit, type Split } from '~/models/budget/spendingSavingSplit';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import type { StepProps } from '../frame/footerControls';
import { SaveBudgetPlanButton } from '../save/SaveBudgetPlanButton';
import { useSpendHistoryAndDefaultSavingsTargetForBudgetActivation } from '../save/spendHistory';
import { useChosenAmounts } from '../state/workflowState';
import { FeedbackCard } from './FeedbackCard';
import { SavingsTargetInputs } from './SavingsTargetInputs';
import { SpendingSavingSlider } from './SpendingSavingSlider';

/**
 * The least height of the feedback card, in px. Without it, the page would jump when the card's
 * text changes during a drag.
 */
const FEEDBACK_CARD_EYEBALL_MIN_HEIGHT = 155;

const HEADING = 'Set your spending budget & savings target.';

interface Props extends StepProps {
  entryPoint?: string | undefined;
}

/**
 * The figures that must be known before the step can open, all in cents.
 */
interface Typical {
  total: number;
  defaultSavingsTarget: number;
  typicalSpend: number;
}

function SplitStep({
  total,
  defaultSavingsTarget,
  typicalSpend,
  entryPoint,
  onContinue,
}: Props & Typical) {
  // The opening split is computed only on mount, so a later change of the default target does not
  // overwrite the user's edits.
  const [split, setSplit] = useState<Split>(() => getOpeningSplit(total, defaultSavingsTarget));
  // While the plan is being saved, the inputs and the slider ignore touches, so the split on
  // screen cannot be changed through them.
  const [isSaving, setIsSaving] = useState(false);

  return (
    <BudgetWorkFlowTemplate
      headingText={HEADING}
      footer={
        <SaveBudgetPlanButton
          entryPoint={entryPoint}
          savingsTargetCents={split.savingsTargetCents}
          onBeginSave={() => setIsSaving(true)}
          onEndSave={() => setIsSaving(false)}
          onContinueAfterSaveBudgetPlan={onContinue}
        />
      }
    >
      <Box ph={3} gap={2} overflow="hidden" pointerEvents={isSaving ? 'none' : 'auto'}>
        <SavingsTargetInputs {...split} totalAmountToAllocateCents={total} onDone={setSplit} />
        <SpendingSavingSlider
          totalAmountToAllocateCents={total}
          savingsTargetCents={split.savingsTargetCents}
          onChange={setSplit}
        />
        <Box minHeight={FEEDBACK_CARD_EYEBALL_MIN_HEIGHT}>
          {typicalSpend > 0 && (
            <FeedbackCard
              defaultSpendingBudgetCents={typicalSpend}
              currentSpendingBudgetCents={split.spendingBudgetCents}
              defaultSavingsTargetCents={defaultSavingsTarget}
            />
          )}
        </Box>
      </Box>
    </BudgetWorkFlowTemplate>
  );
}

export function BudgetWorkflowSpendingSavingSlider(props: Props) {
  // Amounts that have not been chosen count as 0.
  const { earnings = 0, remaining = 0 } = useChosenAmounts();
  // Bills can exceed the income: 300,000 - 350,000 gives -50,000, which becomes a total of 0.
  const total = Math.max(remaining, 0);
  const { defaultSavingsTarget, calculatedSpendBudgetCents: typicalSpend } =
    useSpendHistoryAndDefaultSavingsTargetForBudgetActivation({
      customIncomeCents: earnings,
      everythingElseAmountCents: total,
    });

  // Compares with undefined because 0 is a valid loaded value. A typical spend of 0 opens the step
  // without the feedback card.
  if (defaultSavingsTarget === undefined || typicalSpend === undefined) {
    return <BudgetWorkFlowTemplate headingText={HEADING} loading />;
  }
  // The key remounts the step when the total changes. Otherwise the split in state would still add
  // up to the old total.
  return <SplitStep key={total} {...props} {...{ total, defaultSavingsTarget, typicalSpend }} />;
}
