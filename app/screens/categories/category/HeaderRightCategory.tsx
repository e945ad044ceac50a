/*
 * Renders the right side of a category page's header in one of two layouts, chosen by the user's
 * watch-list entitlement. Users who may manage the watch list from here get its button plus a
 * button that opens a modal with further options. Other users get the export and filter buttons
 * directly in the header.
 */
import {
  Row,
  ScreenHeaderButton_Deprecated,
  TransactionsExportButton_Deprecated,
} from '~/component-library';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { FilterButton } from '../filters/FilterButton';
import { WatchListHeaderButton } from '../star/WatchListHeaderButton';
import type { CategoryViewer, ShownCategory } from './useCategoryScreenV2Graphql';

interface Props {
  viewer: CategoryViewer;
  category: ShownCategory;
  /** Whether the user has limited the list to ignored or tax-deductible transactions. */
  showAdditionalFilters: boolean;
}

export function HeaderRightCategory({ viewer, category, showAdditionalFilters }: Props) {
  const { canManageWatchListItemFromTransactionCategoryScreen: canWatch } =
    useWatchListEntitlements();
  // The modal receives only the category, so `showAdditionalFilters` has an effect in the second
  // layout alone. There, the category type also tells the filter button whether the page lists
  // ignored transactions.
  return canWatch ? (
    <Row alignItems="center">
      <WatchListHeaderButton
        viewerFragment={viewer}
        transactionCategoryId={category.id}
        label={category.label}
      />
      <ScreenHeaderButton_Deprecated
        icon="moreHoriz"
        accessibilityLabel="see more options"
        onPress={() =>
          void openModal(Route.AppModal_TransactionCategoryOptions, {
            transactionCategory: category,
          })
        }
      />
    </Row>
  ) : (
    <Row alignItems="center" gap={1}>
      <TransactionsExportButton_Deprecated
        formArea="categoryScreen"
        transactionCategory={category}
        color="qz-color-icon-default"
      />
      <FilterButton
        showAdditionalFilters={showAdditionalFilters}
        isIgnoredCategory={category.categoryType === 'ignored'}
        screenName={category.label}
      />
    </Row>
  );
}
