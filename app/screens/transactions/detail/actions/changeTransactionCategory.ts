/*
 * Opens the modal for changing a transaction's category and passes the change on as its params.
 */
import type { ChangeTransactionCategoryScreenFragmentDoc } from '~/components/categories/ChangeTransactionCategoryScreen.generated';
import type { FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export interface CategoryChange {
  /**
   * Handed on as it is. No field of it is read here.
   */
  transaction: FragmentType<typeof ChangeTransactionCategoryScreenFragmentDoc>;
  /** The name of the screen where the user started the change. */
  feedbackSource: string;
}

export const changeTransactionCategory = (change: CategoryChange): Promise<void> =>
  openModal(Route.AppModal_ChangeTransactionCategory, change);
