/*
 * Defines the mutation that sets whether a savings goal is paused.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetSavingsGoalPausedDocument } from './SetSavingsGoalPaused.generated';

export const setSavingsGoalPaused = createMutation(() => SetSavingsGoalPausedDocument);
