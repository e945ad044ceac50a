import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import type { SubmitExportRequestInput } from '~/graphql/schema.generated';
import { SubmitExportRequestDocument } from './SubmitExportRequest.generated';

const isEmpty = (value: unknown): boolean =>
  value == null || (Array.isArray(value) && value.length === 0);

/**
 * Asks the service to email the user a file with the transactions that match `filters`. Empty
 * filters are not sent.
 */
export const submitExportRequest = createMutation(() => ({
  query: SubmitExportRequestDocument,
  wrap: (run) => (filters: SubmitExportRequestInput) =>
    onlyOnce('submitExportRequest')(run)(
      Object.fromEntries(Object.entries(filters).filter(([, value]) => !isEmpty(value))),
    ),
}));
