/*
 * Turns an incomplete savings goal into a finished one, sending the request under a request key.
 */
import { createMutation } from '~/graphql/createMutation';
import { type LastTry, withRequestKey } from '~/graphql/withRequestKey';
import { CompleteSavingsGoalSetUpDocument } from './CompleteSavingsGoalSetUp.generated';
import { toGoalVariables, type GoalInput } from './goalInput';

const send = createMutation(() => CompleteSavingsGoalSetUpDocument);

/**
 * The goal's id travels as incompleteGoalId. toGoalVariables cuts the target date to the start of
 * the day, so a second try on unchanged input builds equal variables.
 */
export const completeSavingsGoalSetUp = (
  { goal, ...input }: GoalInput & { goal: { id: number } },
  lastTry?: LastTry,
) =>
  withRequestKey(
    'completeSavingsGoalSetUp',
    { ...toGoalVariables(input), incompleteGoalId: goal.id },
    send,
    lastTry,
  );
