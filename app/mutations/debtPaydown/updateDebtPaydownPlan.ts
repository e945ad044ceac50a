/*
 * Makes the function that sends the UpdateDebtPaydownPlan mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateDebtPaydownPlanDocument } from './UpdateDebtPaydownPlan.generated';

export const updateDebtPaydownPlan = createMutation(() => UpdateDebtPaydownPlanDocument);
