/*
 * Defines the mutation that changes the dates of several transactions in one request.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { ChangeTransactionDatesDocument } from './ChangeTransactionDates.generated';

export const changeDates = createMutation(() => ({
  query: ChangeTransactionDatesDocument,
  // The name given to `onlyOnce` differs from that of the export. It must stay distinct from the
  // names of other mutations.
  wrap: (run) => onlyOnce('changeTransactionDates')(run),
}));
