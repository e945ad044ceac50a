/*
 * Updates the cache after a transaction rule is saved or a custom category is deleted, from the
 * mutation's variables and input.
 */
import type {
  DeleteCustomTransactionCategoryInput,
  SaveTransactionRuleInput,
} from '../../schema.generated';
import { addTransactionRule } from '../edits/addTransactionRule';
import { deleteCustomTransactionCategoryFromList } from '../edits/deleteCustomTransactionCategoryFromList';
import type { MutationUpdaters } from './types';

export const transactionUpdaters: MutationUpdaters = {
  // A `transactionId` among the variables wins. The input's id is used only if that one is null or
  // undefined.
  saveTransactionRule: (_result, { input }, cache, { variables }) =>
    addTransactionRule(cache, {
      transactionId:
        variables['transactionId'] ?? (input as SaveTransactionRuleInput).transactionId,
    }),
  deleteCustomTransactionCategory: (_result, { input }, cache) =>
    deleteCustomTransactionCategoryFromList(
      cache,
      (input as DeleteCustomTransactionCategoryInput).transactionCategoryNodeId,
    ),
};
