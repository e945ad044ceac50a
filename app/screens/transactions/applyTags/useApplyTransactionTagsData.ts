/*
 * Queries the tags split by a cut-off date and converts the edges to `TransactionTag` objects. The
 * two groups are also returned joined, recent ones first, together with the query's `fetching` and
 * `refetch`.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { getFragment } from '~/graphql/getFragment';
import { useFormQuery } from '~/graphql/useFormQuery';
import {
  ApplicableTransactionTagFragmentDoc,
  ApplyTransactionTagsDataDocument,
  type ApplyTransactionTagsDataQuery,
} from './ApplyTransactionTagsData.generated';

type Viewer = NonNullable<ApplyTransactionTagsDataQuery['viewer']>;
type Edge = Viewer['recentlyUsedTags']['edges'][number];

/**
 * Reduces `colors` to the base color and treats a tag as standard exactly if it cannot be edited.
 */
function toTag({ node }: Edge): TransactionTag {
  const { colors, ...tag } = getFragment(ApplicableTransactionTagFragmentDoc, node);
  return { ...tag, color: colors?.base, standard: !tag.canEdit };
}

/** Returns the user's tags in two groups: recently used ones and all others. */
export function useApplyTransactionTagsData({ recencyDays = 30 } = {}) {
  // A date without a time stays equal between renders on the same day. A full timestamp would
  // change the query variables with each render.
  const endOfRecencyPeriod = DateTime.now().minus({ days: recencyDays }).toISODate();
  const [{ data, fetching }, refetch] = useFormQuery({
    query: ApplyTransactionTagsDataDocument,
    variables: { endOfRecencyPeriod },
  });
  const viewer = data?.viewer;
  // All lists are empty until a viewer arrives. They keep their identity until it changes, which
  // `useTagSelection` needs for its own memo.
  const tags = useMemo(() => {
    const recentlyUsedTags = viewer?.recentlyUsedTags.edges.map(toTag) ?? [];
    const notRecentlyUsedTags = viewer?.notRecentlyUsedTags.edges.map(toTag) ?? [];
    return {
      recentlyUsedTags,
      notRecentlyUsedTags,
      notRecentlyUsedTagsFull: notRecentlyUsedTags,
      allTags: [...recentlyUsedTags, ...notRecentlyUsedTags],
    };
  }, [viewer]);
  return { ...tags, fetching, refetch };
}
