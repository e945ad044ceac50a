/*
 * Makes the function that sends the ApproveTransactions mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ApproveTransactionsDocument } from './ApproveTransactions.generated';

export const approveTransactions = createMutation(() => ApproveTransactionsDocument);
