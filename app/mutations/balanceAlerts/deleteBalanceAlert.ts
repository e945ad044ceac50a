/*
 * Sends the DeleteBalanceAlert mutation through the onlyOnce guard, which is keyed by the
 * mutation's name.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteBalanceAlertDocument } from './DeleteBalanceAlert.generated';

export const deleteBalanceAlert = createMutation(() => ({
  query: DeleteBalanceAlertDocument,
  wrap: (run) => onlyOnce('deleteBalanceAlert')(run),
}));
