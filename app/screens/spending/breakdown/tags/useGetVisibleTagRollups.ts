/*
 * Converts masked tag spending fragments into plain row data with formatted text, a color and a
 * press handler. The model helper chooses which tags are visible, and the hook then cuts and maps
 * the result. The result is memoized, so callers should pass a stable `items` reference to benefit
 * from it.
 */
import { useCallback, useMemo } from 'react';
import type { ColorName } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { describeTagShare, getVisibleTags } from '~/models/spending/tagRollups';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { TagSpendingFragmentDoc } from './TagsBreakdown.generated';

const navigateToTransactionTagDetails = ({ transactionTagId }: { transactionTagId: string }) =>
  void navigateHomeStack(Route.HomeStack_TransactionTagDetails, { transactionTagId });

/**
 * Returns a function that builds a handler for one tag id. The empty dependency list keeps its
 * identity stable, so it doesn't invalidate the memo below.
 */
const useGetRollUpRowPressHandler = () =>
  useCallback(
    (transactionTagId: string) => () => navigateToTransactionTagDetails({ transactionTagId }),
    [],
  );

interface Options {
  items: readonly FragmentType<typeof TagSpendingFragmentDoc>[] | undefined;
  /**
   * Without a length, `slice(0, undefined)` keeps every visible tag.
   */
  length?: number;
  removeZeroAmountTransaction: boolean;
  showJustCreatedTags?: boolean;
}

export function useGetVisibleTagRollups({
  items,
  length,
  removeZeroAmountTransaction,
  showJustCreatedTags = false,
}: Options) {
  const getPressHandler = useGetRollUpRowPressHandler();
  return useMemo(() => {
    const entries = getFragment(TagSpendingFragmentDoc, items ?? []);
    const visible = getVisibleTags(entries, { removeZeroAmountTransaction, showJustCreatedTags });
    // The total is taken before the slice: 9 visible tags with a length of 6 give 6 rows and a
    // total of 9.
    return {
      totalNumberOfRows: visible.length,
      rollUpRows: visible.slice(0, length).map(({ transactionTag: tag, ...entry }) => ({
        id: tag.id,
        label: tag.tagName,
        color: (tag.colors?.base ?? 'qz-color-category-custom-sealBlue') as ColorName,
        value: formatWholeAmount(entry.amount),
        description: describeTagShare(entry),
        handlePress: getPressHandler(tag.id),
      })),
    };
  }, [items, length, removeZeroAmountTransaction, showJustCreatedTags, getPressHandler]);
}

export type TagRollup = ReturnType<typeof useGetVisibleTagRollups>['rollUpRows'][number];
