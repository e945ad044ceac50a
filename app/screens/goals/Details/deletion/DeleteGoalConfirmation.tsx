/*
 * Tells the user how the deletion of a goal turned out and leaves through a single Done button.
 * The outcome follows from two facts: whether the goal held money before it was closed, and
 * whether it has only been marked for closure so far.
 */
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PendingTransactionPictogram, SuccessIcon } from '~/components/pictures/savingsPictograms';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { describePayout, describeWaitingClosure } from './closureTexts';
import { RemainingBalanceWithdrawalCard } from './RemainingBalanceWithdrawalCard';
import type { ClosureResult } from './tryCloseFinancialGoalAndSubmitSurvey';
import type { SourceAccount } from './WithSourceAccount';

interface Props {
  /** The goal as it was before closing, including the balance that is paid out. */
  goal: SavingsGoal;
  sourceAccount: SourceAccount;
  closureResult: ClosureResult;
  onContinue: () => void;
}

export function DeleteGoalConfirmation({ goal, sourceAccount, closureResult, onContinue }: Props) {
  // This has to be the balance from before the closing. A later one could already be 0, which
  // would hide the payout.
  const hasMoney = goal.currentCentsSaved > 0;
  const isWaiting = closureResult === 'marked_for_closure';
  // With 5000 cents saved, a goal marked for closure gets the waiting text and the withdrawal
  // card. With 0 cents it gets the waiting text alone. The plain success message is left for a
  // goal that had no money and isn't waiting.
  return (
    <PrimaryLayout paddingTitleTop={0} footer={<FooterButton label="Done" onPress={onContinue} />}>
      {hasMoney || isWaiting ? (
        <Outcome
          picture={<PendingTransactionPictogram />}
          pictureLabel="pending transaction"
          title="Your goal closure is in progress"
          description={
            isWaiting ? describeWaitingClosure(goal) : describePayout(goal, sourceAccount)
          }
        >
          {hasMoney && <RemainingBalanceWithdrawalCard goal={goal} closureStatus={closureResult} />}
        </Outcome>
      ) : (
        <Outcome
          picture={<SuccessIcon />}
          pictureLabel="success"
          title="Your goal has been deleted"
        />
      )}
    </PrimaryLayout>
  );
}
