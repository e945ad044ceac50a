import type { FragmentType } from '~/graphql/getFragment';
import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { TransactionTagsSetFragmentDoc } from '../tags/TransactionTagsSet.generated';

/** What the edits need to know of a selected transaction. The list's rows have it all. */
export interface BulkEditTransaction extends Pick<
  FragmentType<typeof TransactionTagsSetFragmentDoc>,
  ' $fragmentRefs'
> {
  id: string;
  shortName: string;
  /** A calendar day. */
  date: string;
  ignoredFrom: IgnoredFrom | null;
  category: { id: string } | null;
}
