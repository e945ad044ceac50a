/*
 * Unwraps the subscription and the category that a transaction's icon needs, so that callers can
 * pass either fragment references or the fragments' plain data.
 */
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  type TransactionRowIconCategoryFragment,
  TransactionRowIconCategoryFragmentDoc,
  type TransactionRowIconSubscriptionFragment,
  TransactionRowIconSubscriptionFragmentDoc,
} from './TransactionRowIconLogo.generated';

type None = null | undefined;

export type IconSubscription =
  | FragmentType<typeof TransactionRowIconSubscriptionFragmentDoc>
  | TransactionRowIconSubscriptionFragment
  | None;

export type IconCategory =
  | FragmentType<typeof TransactionRowIconCategoryFragmentDoc>
  | TransactionRowIconCategoryFragment
  | None;

/**
 * Each value is read with its own fragment document, so the two can arrive in different forms.
 * `None` as the second type argument lets null and undefined through the types.
 */
export const getSubAndCategory = (subscription: IconSubscription, category: IconCategory) => ({
  subscription: getFragmentOrLegacyType<TransactionRowIconSubscriptionFragment, None>(
    TransactionRowIconSubscriptionFragmentDoc,
    subscription,
  ),
  category: getFragmentOrLegacyType<TransactionRowIconCategoryFragment, None>(
    TransactionRowIconCategoryFragmentDoc,
    category,
  ),
});
