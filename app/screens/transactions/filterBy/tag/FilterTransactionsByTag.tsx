/*
 * Loads the viewer's tags, then renders the list in which the user chooses among them, passing on
 * the caller's chosen ids and callback.
 */
import { useMemo } from 'react';
import { ScreenLoader } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import type { FilterScreenProps } from '../FilterScreenProps';
import type { TagFilterParams } from '../navigateToTransactionsListFilterByTag';
import { useHeaderTitle } from '../useHeaderTitle';
import {
  TagSectionListFragmentFragmentDoc,
  TransactionsListTransactionTagsDocument,
} from './FilterTransactionsByTag.generated';
import { TagSectionList } from './TagSectionList';

export function FilterTransactionsByTag({
  route: { params },
  navigation,
}: FilterScreenProps<TagFilterParams>) {
  useHeaderTitle(navigation, 'Tags');
  const [{ data, fetching }] = useQuery({
    query: TransactionsListTransactionTagsDocument,
    isEssential: true,
  });
  const activeTags = getFragment(TagSectionListFragmentFragmentDoc, data?.viewer)?.activeTags;
  // Without data this is an empty list, for which TagSectionList shows "No tags yet".
  const tags = useMemo(
    () => activeTags?.edges.map(({ transactionTags }) => transactionTags) ?? [],
    [activeTags],
  );
  // TagSectionList builds its selection from the tags once, when it mounts, so it must not mount
  // before they have arrived.
  if (fetching) return <ScreenLoader loading />;
  return <TagSectionList tags={tags} {...params} />;
}
