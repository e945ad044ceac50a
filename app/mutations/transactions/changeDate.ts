/*
 * Defines the mutation that changes the date of one transaction and counts a successful change as
 * a user's edit.
 */
import { createMutation } from '~/graphql/createMutation';
import { countEdit } from './countEdit';
import { ChangeTransactionDateDocument } from './ChangeTransactionDate.generated';

export const changeDate = createMutation(() => ({
  query: ChangeTransactionDateDocument,
  wrap: countEdit,
}));
