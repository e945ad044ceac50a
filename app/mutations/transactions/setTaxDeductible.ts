/*
 * Defines the mutation that sets whether a transaction is tax deductible, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetTransactionTaxDeductibleDocument } from './SetTransactionTaxDeductible.generated';

export const setTaxDeductible = createMutation(() => SetTransactionTaxDeductibleDocument);
