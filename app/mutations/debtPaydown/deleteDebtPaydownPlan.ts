/*
 * Makes the function that sends the DeleteDebtPaydownPlan mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteDebtPaydownPlanDocument } from './DeleteDebtPaydownPlan.generated';

export const deleteDebtPaydownPlan = createMutation(() => DeleteDebtPaydownPlanDocument);
