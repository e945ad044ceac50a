/*
 * Turns one watchlist entry from the GraphQL data into a card model with its press handlers.
 * `describe` picks the variant by the nested object that is present, and returns the card together
 * with a function that opens its detail screen. `getWatchListItemCardOrThrow` combines that
 * function with the change of time period and the tracking, then attaches only the handlers that
 * the options permit.
 */
import { trackWatchlistTileTapped, WATCHLIST_EVENT_TYPES } from '~/analytics/watchlistEvents';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { navigateToTransactionCategoryV2FromWatchlist } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { openWatchlistActionsBottomSheet } from './openWatchlistActionsBottomSheet';
import type { WatchListItemCardModel } from './WatchListCardModel';
import {
  type WatchListItemCard_WatchListItemFragment,
  WatchListItemCard_WatchListItemFragmentDoc,
} from './WatchListItemCard.generated';
import { WatchListItemIcon } from './WatchListItemIcon';

interface Options {
  watchListItem: FragmentType<typeof WatchListItemCard_WatchListItemFragmentDoc>;
  allowEditingWatchListItem: boolean;
  allowNavigationToDetailScreens: boolean;
  setTimePeriodToThisMonth: () => void;
  source: string;
}

/**
 * Keeps the card data and the navigation of a type in one branch, so that a new type needs only
 * one more branch here. Nothing navigates until `open` is called.
 */
function describe(item: WatchListItemCard_WatchListItemFragment): {
  card: WatchListItemCardModel;
  open: () => Promise<void>;
} {
  const shared = {
    watchListItemId: item.id,
    watchListItemAmount: formatTransactionAmount({ amount: item.currentMonthSpend }),
  };
  // `in` narrows the type to items that have this field. The second check skips an empty value, so
  // such an item falls through to the later branches and finally to the error.
  if ('transactionCategory' in item && item.transactionCategory) {
    const { id, label, iconKey, colors } = item.transactionCategory;
    return {
      card: {
        ...shared,
        cardType: 'category',
        id,
        watchListItemName: label,
        icon: { name: iconKey, color: colors.base },
      },
      open: () =>
        navigateToTransactionCategoryV2FromWatchlist({
          iconKey,
          title: label,
          colors,
          transactionCategoryId: id,
        }),
    };
  }
  // A tag may lack `colors`. Its `tagColor` is then `undefined`, and `WatchListItemIcon` chooses
  // the fallback color.
  if ('transactionTag' in item && item.transactionTag) {
    const { id, tagName, colors } = item.transactionTag;
    return {
      card: {
        ...shared,
        cardType: 'transactionTag',
        id,
        watchListItemName: tagName,
        tagColor: colors?.base,
      },
      open: () =>
        navigateHomeStack(Route.HomeStack_TransactionTagDetails, { transactionTagId: id }),
    };
  }
  if ('service' in item && item.service) {
    const { id, name, square_logo } = item.service;
    return {
      card: {
        ...shared,
        cardType: 'service',
        id,
        watchListItemName: name,
        serviceLogo: { id, name, square_logo },
      },
      open: () => navigateHomeStack(Route.HomeStack_ServiceTransactionsList, { serviceId: id }),
    };
  }
  // `useAllWatchListItems` does not catch this error while it maps the entries, so a single
  // unsupported entry stops the whole list from being built.
  throw new Error(
    `Cannot create watchlist card for unsupported item type. Received keys: ${Object.keys(item).join(', ')}`,
  );
}

export function getWatchListItemCardOrThrow({
  watchListItem,
  source,
  ...options
}: Options): WatchListItemCardModel {
  const item = getFragment(WatchListItemCard_WatchListItemFragmentDoc, watchListItem);
  const { card, open } = describe(item);

  const handleCardPress = (): void => {
    // The card shows this month's spending, so the screen that it opens must show the same month.
    options.setTimePeriodToThisMonth();
    trackWatchlistTileTapped({
      type: WATCHLIST_EVENT_TYPES[item.__typename],
      source,
      name: card.watchListItemName,
    });
    // `void` marks that the press handler does not wait for the navigation.
    void open();
  };
  const handleMorePress = (): void =>
    openWatchlistActionsBottomSheet({
      watchlistItemId: card.watchListItemId,
      watchlistItemName: card.watchListItemName,
      watchlistItemIcon: <WatchListItemIcon card={card} size={24} />,
    });

  // Spreading `false` adds no keys, so a handler that is not permitted is absent from the card.
  // The grid relies on this to leave out the corner icon.
  return {
    ...card,
    ...(options.allowNavigationToDetailScreens && { handleCardPress }),
    ...(options.allowEditingWatchListItem && { handleMorePress }),
  };
}
