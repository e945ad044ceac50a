/*
 * Defines the mutation that changes for a batch whether it is included in the net worth.
 */
import { createMutation } from '~/graphql/createMutation';
import { ToggleBatchIncludeInNetWorthDocument } from './ToggleBatchIncludeInNetWorth.generated';

export const toggleBatchIncludeInNetWorth = createMutation(
  () => ToggleBatchIncludeInNetWorthDocument,
);
