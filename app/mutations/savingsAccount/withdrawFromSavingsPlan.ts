/*
 * Defines the mutation that withdraws money from a savings plan.
 */
import { createMutation } from '~/graphql/createMutation';
import { WithdrawFromSavingsPlanDocument } from './WithdrawFromSavingsPlan.generated';

export const withdrawFromSavingsPlan = createMutation(() => WithdrawFromSavingsPlanDocument);
