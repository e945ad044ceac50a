import type { FragmentType } from '~/graphql/getFragment';
import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { TransactionTagsSetFragmentDoc } from '../tags/TransactionTagsSet.generated';

/**
 * The data that bulk edits need about a selected transaction. The transaction list has already
 * loaded all of it, so selecting a transaction sends no request.
 */
export interface BulkEditTransaction extends Pick<
  FragmentType<typeof TransactionTagsSetFragmentDoc>,
  ' $fragmentRefs'
> {
  id: string;
  shortName: string;
  /** A calendar day, such as `2024-04-05`. */
  date: string;
  ignoredFrom: IgnoredFrom | null;
  category: { id: string } | null;
}
