/*
 * Shows the same warning for both ways of removing a watchlist item.
 */
import { Toast } from '~/component-library';

export const warnOfFailedRemoval = (): void =>
  Toast.show({
    variant: 'warning',
    title: 'Failed to Remove',
    description: 'There was an error removing this Watchlist item. Please try again later.',
  });
