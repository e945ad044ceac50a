/*
 * Shows the transactions under one tag, with a chart and totals. A tag is either the user's own or
 * a synthetic one that stands for a group of categories, and that difference decides the list's
 * filter, the filter button and whether the tag can be watched. The query's answer feeds the
 * navigation header and the shared category screen.
 */
import { useLayoutEffect } from 'react';
import { Row, ScreenLoader } from '~/component-library';
import { HeaderTitle } from '~/components/categories/HeaderTitle';
import { CategoryScreenInner } from '~/components/categoryScreen/CategoryScreenInner';
import { getScreenVariables } from '~/components/categoryScreen/getScreenVariables';
import { FilterButton } from '~/components/transactions/filters/FilterButton';
import { useSyncRelativeTimePeriodsToFilters } from '~/components/transactions/filters/useSyncRelativeTimePeriodsToFilters';
import { getWatchListItemHeadPreviewVariables } from '~/components/watchlist/star/getWatchListItemHeadPreviewVariables';
import { WatchListHeaderButton } from '~/components/watchlist/star/WatchListHeaderButton';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import { useQuery } from '~/graphql/useQuery';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { TransactionTagDetailsDocument } from './TransactionTagDetails.generated';

/**
 * A constant outside the component, so each header render passes the same object.
 */
const INK = { base: 'qz-color-icon-default' };

function Tag({ route, navigation }: ScreenProps<Route.HomeStack_TransactionTagDetails>) {
  const { transactionTagId } = route.params;
  const filters = useSyncRelativeTimePeriodsToFilters();
  // The tag's id, the filters' values and the variables for the star button go out in one query.
  const [{ data, fetching }, refetch] = useQuery({
    query: TransactionTagDetailsDocument,
    variables: {
      transactionTagId,
      ...getScreenVariables(filters),
      ...getWatchListItemHeadPreviewVariables({ transactionTagId }),
    },
  });
  const viewer = data?.viewer;
  const tag = viewer?.transactionTag;
  // False as well while the tag is loading or missing, so the header tests the tag itself before
  // it offers the star.
  const isStandard = tag?.__typename === 'SyntheticTransactionTag';
  // A synthetic tag's type serves as a meta category from here on.
  const ownMetaCategory = isStandard ? tag.syntheticTagType : undefined;
  // The hook stands on the left of the && so that it runs on each render. Behind the other test it
  // would be skipped for synthetic tags and break the order of hooks.
  const canWatch =
    useWatchListEntitlements().canManageWatchListItemFromTransactionTagScreen && !isStandard;

  // Sets the header once there is a viewer, and again when the tag or the right to watch changes.
  useLayoutEffect(() => {
    if (!viewer) return;
    navigation.setOptions({
      headerTitle: () => tag && <HeaderTitle label={tag.tagName} iconKey="tag" colors={INK} />,
      headerRight: () => (
        <Row alignItems="center" gap={0.5}>
          {tag && canWatch && (
            <WatchListHeaderButton
              viewerFragment={viewer}
              transactionTagId={tag.id}
              label={tag.tagName}
            />
          )}
          <FilterButton screenName="tag" spendingTabMetaCategory={ownMetaCategory} />
        </Row>
      ),
    });
  }, [navigation, viewer, tag, canWatch, ownMetaCategory]);

  // A viewer without the tag gets past this line. The chart is then empty and the figures fall
  // back to zero.
  if (!viewer) return <ScreenLoader loading />;
  // A synthetic tag is listed by its meta category with an empty subject, any other by its id. The
  // figures are null during a fetch, so totals of the previous filters do not linger.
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
      onRefresh={refetch}
    />
  );
}

/**
 * Another tag id remounts the screen and drops the hook state of the last.
 */
export const TransactionTagDetailScreen = (
  props: ScreenProps<Route.HomeStack_TransactionTagDetails>,
) => <Tag key={props.route.params.transactionTagId} {...props} />;
