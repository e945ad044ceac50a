/*
 * Makes the function that sends the CreateDebtPaydownPlan mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateDebtPaydownPlanDocument } from './CreateDebtPaydownPlan.generated';

export const createDebtPaydownPlan = createMutation(() => CreateDebtPaydownPlanDocument);
