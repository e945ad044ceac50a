/*
 * Defines the mutation that closes a savings plan.
 */
import { createMutation } from '~/graphql/createMutation';
import { CloseSavingsPlanDocument } from './CloseSavingsPlan.generated';

export const closeSavingsPlan = createMutation(() => CloseSavingsPlanDocument);
