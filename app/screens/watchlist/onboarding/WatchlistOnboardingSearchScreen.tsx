/*
 * Passes the preset selection from the route to the shared search form, and moves on once it has
 * saved.
 */
import type { WatchListPresets } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { WatchListSearchForm } from '../search/WatchListSearchForm';

export const WatchlistOnboardingSearchScreen = ({
  navigateToNextScreen,
  ...presets
}: WatchListPresets & { navigateToNextScreen: () => void }) => (
  <WatchListSearchForm {...presets} onSave={navigateToNextScreen} />
);
