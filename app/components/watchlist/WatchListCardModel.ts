/**
 * Models watchlist cards as a union told apart by `cardType`, which decides the icon data that an
 * item carries and separates items from the add card.
 */
interface ItemCard {
  /** The id of the category, merchant or tag. */
  id: string;
  /**
   * Identifies the entry in the watchlist, which the actions sheet needs, whereas `id` belongs to
   * the thing being watched.
   */
  watchListItemId: string;
  watchListItemName: string;
  watchListItemAmount: string;
  handleCardPress?: (() => void) | undefined;
  handleMorePress?: (() => void) | undefined;
}

export type WatchListItemCardModel = ItemCard &
  (
    | { cardType: 'category'; icon: { name: string; color: string } }
    | { cardType: 'service'; serviceLogo: { id: string; name: string; square_logo: string | null } }
    | { cardType: 'transactionTag'; tagColor: string | undefined }
  );

export interface AddToWatchlistCardModel {
  cardType: 'addToWatchlist';
  id: 'addToWatchlist';
  handlePress: () => void;
}

export type WatchListCardModel = WatchListItemCardModel | AddToWatchlistCardModel;
