/*
 * Loads a tag with its history and totals, and passes them to the page that it shares with the
 * other category screens. The filters go both into the query and on to the page, while the query's
 * viewer also feeds the header. An ordinary tag selects its transactions by tag id, and a
 * synthetic one by its meta category.
 */
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useSyncRelativeTimePeriodsToFilters } from '../filters/useSyncRelativeTimePeriodsToFilters';
import { getWatchListItemHeadPreviewVariables } from '../star/getWatchListItemHeadPreviewVariables';
import { CategoryScreenInner } from '../page/CategoryScreenInner';
import { useScreenVariables } from '../page/useScreenVariables';
import { TransactionTagDetailsDocument } from './TransactionTagDetails.generated';
import { useTransactionTagDetailHeader } from './useTransactionTagDetailHeader';

function Tag({ route, navigation }: ScreenProps<Route.HomeStack_TransactionTagDetails>) {
  const { transactionTagId } = route.params;
  const filters = useSyncRelativeTimePeriodsToFilters();
  const [{ data, previousData, fetching, error }, refetch] = useQuery({
    query: TransactionTagDetailsDocument,
    variables: {
      transactionTagId,
      ...useScreenVariables(filters),
      ...getWatchListItemHeadPreviewVariables({ transactionTagId }),
    },
    isEssential: true,
  });
  // While another period loads, the tag and its history stay visible. Only the totals are hidden.
  const viewer = (data ?? previousData)?.viewer;
  const tag = viewer?.transactionTag;
  // Set only for a synthetic tag. The page then gets an empty subject, and this value replaces the
  // meta category of the filters.
  const ownMetaCategory =
    tag?.__typename === 'SyntheticTransactionTag' ? tag.syntheticTagType : undefined;
  // Has to come before the early return, because it is a hook. It accepts an undefined viewer for
  // that reason.
  useTransactionTagDetailHeader(navigation, viewer);

  if (!viewer) return <ScreenLoader loading />;
  // `figures` is null during a fetch, since `tag` may then still come from the previous data.
  // After the fetch, a missing count or sum becomes 0.
  return (
    <CategoryScreenInner
      filters={ownMetaCategory ? { ...filters, metaCategory: ownMetaCategory } : filters}
      subject={ownMetaCategory ? {} : { transactionTagIds: [transactionTagId] }}
      ownMetaCategory={ownMetaCategory}
      chart={{ transactionHistory: tag?.transactionHistory ?? [] }}
      figures={
        fetching
          ? null
          : { count: tag?.transactionCount ?? 0, total: tag?.transactionAmountSum ?? 0 }
      }
      figuresError={error}
      onRefresh={refetch}
    />
  );
}

/**
 * The key remounts the screen when the tag id changes, so that the previous data of one tag never
 * shows under another.
 */
export const TransactionTagDetailScreen = (
  props: ScreenProps<Route.HomeStack_TransactionTagDetails>,
) => <Tag key={props.route.params.transactionTagId} {...props} />;
