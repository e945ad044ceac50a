/*
 * Wraps the search form with its own button text and goes to the manage screen once the form has
 * saved.
 */
import { WatchListSearchForm } from '../search/WatchListSearchForm';

export const AddToWatchlistL2Screen = ({
  navigateToManageWatchlist,
}: {
  navigateToManageWatchlist: () => void;
}) => (
  <WatchListSearchForm buttonText="Save Watchlist" allowEmpty onSave={navigateToManageWatchlist} />
);
