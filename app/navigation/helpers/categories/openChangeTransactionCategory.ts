/*
 * Fetches a transaction and gives the whole object, not just its ID, to the category modal. The
 * `network-only` policy bypasses the cache, so the modal starts with the server's current
 * category.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { openModal } from '../openModal';
import { Route } from '../Route';
import { OpenChangeTransactionCategoryDocument } from './OpenChangeTransactionCategory.generated';

export async function openChangeTransactionCategory(
  transactionId: string,
  feedbackSource: string,
): Promise<void> {
  const { data } = await executeGraphQLQuery(
    OpenChangeTransactionCategoryDocument,
    { transactionId },
    { requestPolicy: 'network-only' },
  );
  const transaction = data?.transaction;
  // An unknown ID or an object of another type opens nothing.
  if (transaction?.__typename !== 'Transaction') return;
  await openModal(Route.AppModal_ChangeTransactionCategory, { transaction, feedbackSource });
}
