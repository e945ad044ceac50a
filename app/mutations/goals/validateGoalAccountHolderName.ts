/*
 * Defines the mutation that validates the account holder name for a goal.
 */
import { createMutation } from '~/graphql/createMutation';
import { ValidateGoalAccountHolderNameDocument } from './ValidateGoalAccountHolderName.generated';

export const validateGoalAccountHolderName = createMutation(
  () => ValidateGoalAccountHolderNameDocument,
);
