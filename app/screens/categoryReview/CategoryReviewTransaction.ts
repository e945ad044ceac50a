/*
 * Converts the transaction fragment into the flat object that the category review works with.
 * Fields that keep their name are picked out first, and `node` holds the rest, which are renamed
 * or combined.
 */
import type { ColorName } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { CategoryReview_TransactionFragmentDoc as Document } from './CategoryReviewTransaction.generated';

export function toCategoryReviewTransaction(source: FragmentType<typeof Document>) {
  const {
    id,
    pending,
    amount,
    date,
    longName,
    merchantShortName,
    custom_name,
    service,
    category,
    ...node
  } = getFragment(Document, source);
  // `ignored` is true only for the value `everything`. A transaction without a category still gets
  // a label, an icon and a colour, so users of the result need no null checks for them.
  return {
    id,
    pending,
    amount,
    date,
    longName,
    merchantShortName,
    custom_name,
    service,
    name: node.shortName,
    ignored: node.ignoredFrom === 'everything',
    account: { account: node.account, account_last_4: node.account_last_4 },
    category: {
      label: category?.label ?? 'Uncategorized',
      iconKey: category?.iconKey ?? 'other',
      color: (category?.colors.base ?? 'qz-color-fill-disabled') as ColorName,
    },
  };
}

/**
 * Derived from the function, so the type follows changes to the returned object.
 */
export type CategoryReviewTransaction = ReturnType<typeof toCategoryReviewTransaction>;
