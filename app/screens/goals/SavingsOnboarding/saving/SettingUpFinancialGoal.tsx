/*
 * Saves an open goal through saveOpenGoal and shows a waiting view meanwhile. The useSetUpRequest
 * hook drives the request and reports its status: 'inDoubt' swaps the waiting view for a screen
 * where the user can retry or leave. Success hands the created goal to onComplete, and failure
 * hands the error to onFailureToSave.
 */
import { Text } from '~/component-library';
import { UnconfirmedSetup } from '~/components/goals/layout/UnconfirmedSetup';
import { WaitingView } from '~/components/goals/layout/WaitingView';
import { useSetUpRequest } from '~/components/goals/useSetUpRequest';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import type { StepParams } from '../setupState';
import { saveOpenGoal } from './saveNewGoal';

interface Props extends StepParams {
  entryPoint: string;
  onComplete: (createdGoal: FinancialGoal) => void;
  onFailureToSave: (error: unknown) => void;
  /** Called when the user leaves although no response has confirmed that the goal was saved. */
  onLeave: () => void;
}

export function SettingUpFinancialGoal({
  currentState,
  entryPoint,
  onComplete,
  onFailureToSave,
  onLeave,
}: Props) {
  const { status, retry } = useSetUpRequest({
    // The hook supplies lastTry, and saveOpenGoal forwards it to the mutation, so it must not be
    // dropped here.
    send: (lastTry) => saveOpenGoal({ currentState, entryPoint, lastTry }),
    onSuccess: ({ goal }) => onComplete(goal),
    onFailure: onFailureToSave,
  });
  if (status === 'inDoubt')
    return (
      <UnconfirmedSetup title="Your goal may have been saved" onRetry={retry} onClose={onLeave} />
    );
  // Once the status is 'done', the duration falls from 30 seconds to 1.
  return (
    <WaitingView
      heading="Setting up your savings plan"
      maxPercent={95}
      durationInSeconds={status === 'done' ? 1 : 30}
    >
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        {"We'll make small automatic transfers every week to help you achieve your goal."}
      </Text.ParagraphLarge>
    </WaitingView>
  );
}
