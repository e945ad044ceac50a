/*
 * Defines the mutation that creates a debt entered by hand.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateManualDebtDocument } from './CreateManualDebt.generated';

export const createManualDebt = createMutation(() => CreateManualDebtDocument);
