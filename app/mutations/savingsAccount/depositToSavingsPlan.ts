/*
 * Defines the mutation that deposits money to a savings plan.
 */
import { createMutation } from '~/graphql/createMutation';
import { DepositToSavingsPlanDocument } from './DepositToSavingsPlan.generated';

export const depositToSavingsPlan = createMutation(() => DepositToSavingsPlanDocument);
