/*
 * Defines the mutation that reports bad data of a transaction and passes its run through
 * `onlyOnce` under its own key.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { ReportBadTransactionDataDocument } from './ReportBadTransactionData.generated';

export const reportBadTransactionData = createMutation(() => ({
  query: ReportBadTransactionDataDocument,
  wrap: (run) => onlyOnce('reportBadTransactionData')(run),
}));
