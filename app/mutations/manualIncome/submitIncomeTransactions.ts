/*
 * Defines the mutation that submits the transactions that count as income.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitIncomeTransactionsDocument } from './SubmitIncomeTransactions.generated';

export const submitIncomeTransactions = createMutation(() => SubmitIncomeTransactionsDocument);
