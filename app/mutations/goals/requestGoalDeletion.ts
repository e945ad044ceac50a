/*
 * Makes the function that sends the DeleteFinancialGoal mutation, whose name differs from the
 * exported one.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteFinancialGoalDocument } from './DeleteFinancialGoal.generated';

export const requestGoalDeletion = createMutation(() => DeleteFinancialGoalDocument);
